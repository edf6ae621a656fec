/*
 * Publishes short rule pages in three languages and puts their addresses into the server settings,
 * then registers the drawn pictures that the rooms use. The addresses and the routes behind them
 * are built separately: the first from a fixed list of languages and two names, the second from
 * the keys of the articles. Both must name the same articles and languages, or a setting leads to
 * a page that has no route.
 */
import { showPictures, signs } from '../../core/drawnPictures';
import type { SandboxFeature } from '../../core/sandbox';
import { sitePage } from '../../core/sitePage';
import { serverSettings } from '../../environment/settings';

type Text = [title: string, ...paragraphs: string[]];

/**
 * The two keys become the path: 'mining-rules' and 'vi' give /sandbox/mining-rules/vi. Renaming a
 * key moves the page.
 */
const articles: Record<string, Record<string, Text>> = {
  'mining-rules': {
    en: [
      'Mining together',
      'A room begins to mine once it is full. Its reward is shared by everyone in it.',
      'Bring a newbie, and you get 1 KOVRA more. Bring somebody who has just signed up, and you get 0.2 KOVRA more.',
    ],
    vi: [
      'Cùng nhau đào',
      'Phòng bắt đầu đào khi đủ người. Mọi người trong phòng cùng chia phần thưởng.',
      'Mời một người mới đào, bạn nhận thêm 1 KOVRA. Mời một thành viên đăng ký mới, bạn nhận thêm 0,2 KOVRA.',
    ],
    es: [
      'Minar juntos',
      'Una sala empieza a minar cuando está llena. Todos los miembros comparten la recompensa.',
      'Por cada minero nuevo que traigas recibes 1 KOVRA más, y 0,2 KOVRA más por cada usuario nuevo.',
    ],
  },
  'challenge-rules': {
    en: [
      'The challenge',
      'Each member adds 5 KOVRA to the prize. The ten who bring the most new sign-ups share 80% of it, everyone shares the rest.',
      'The prize is paid only if enough newbies join before the challenge ends.',
    ],
    vi: [
      'Thử thách',
      'Mỗi thành viên làm giải thưởng tăng 5 KOVRA. Mười người mời nhiều thành viên đăng ký mới nhất chia 80%, phần còn lại chia cho tất cả.',
      'Giải thưởng chỉ được trả nếu đủ người mới đào tham gia trước khi thử thách kết thúc.',
    ],
    es: [
      'El desafío',
      'Cada miembro suma 5 KOVRA al premio. Los diez que más usuarios nuevos traen comparten el 80 %; el resto es para todos.',
      'El premio solo se paga si se unen suficientes mineros nuevos antes de que termine el desafío.',
    ],
  },
};

/** What the operator has written on mining together, and the pictures of the rooms. */
export const miningArticles: SandboxFeature = sandbox => {
  const { api, options } = sandbox;
  const addresses = (name: string) =>
    Object.fromEntries(
      ['en', 'vi', 'es'].map(language => [language, `http://localhost:${options.port}/sandbox/${name}/${language}`]),
    );
  serverSettings(sandbox).bring({
    mining_rules_urls: addresses('mining-rules'),
    challenge_rules_urls: addresses('challenge-rules'),
  });

  // The first text is taken off as the title and the rest stay paragraphs, so a text needs at
  // least its title.
  for (const [name, languages] of Object.entries(articles))
    for (const [language, [title, ...paragraphs]] of Object.entries(languages))
      api.get(`/sandbox/${name}/${language}`, async (_, reply) =>
        reply.type('text/html; charset=utf-8').send(sitePage({ language, title, paragraphs })),
      );

  // The position gives the file name: the first colour becomes 1.svg with people, the second 2.svg
  // with coins, and so on up to 6.svg. PICTURES in roomBook counts on six of them, so change both
  // together.
  const grounds = ['#F0E7F7', '#EAF7F3', '#FFF0C7', '#FFF3EF', '#E7E1EF', '#E2D4EF'];
  showPictures(api, {
    'KOVRA_landing_page_banner_group.png': {
      width: 480,
      height: 200,
      ground: '#F0E7F7',
      sign: signs.people,
      words: 'KOVRA',
    },
    ...Object.fromEntries(
      grounds.map((ground, at) => [
        `sandbox/mining-rooms/${at + 1}.svg`,
        { width: 100, height: 100, ground, sign: at % 2 ? signs.coins : signs.people },
      ]),
    ),
  });
};
