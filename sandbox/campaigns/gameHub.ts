/*
 * Lists the games of the hub, with their covers and the dates between which they run. Each game is
 * written down once in a table; from it come both the drawn cover and the record that the list and
 * the single lookup send. Dates are kept as days relative to now and become real ones with each
 * answer. Games that live outside the app get a plain page here, and a page setting leads to it.
 */
import type { GamehubItem } from '@/features/rewards/gamehub/records';
import { type Picture, showPictures, signs } from '../core/drawnPictures';
import { said } from '../core/languages';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import { serverSettings } from '../environment/settings';

const DAY = 24 * 3600_000;

/**
 * The source of a record, not the record itself: texts are held in two languages, and the run in
 * days, until recordOf turns them into what the app reads.
 */
interface Game extends Pick<GamehubItem, 'id' | 'path'> {
  sign: keyof typeof signs;
  words: [title: string, description: string];
  vietnamese: [title: string, description: string];
  /** In days from today. */
  runs: [from: number, to: number];
  /**
   * Left out, it is sent as false.
   */
  hide_on_ios?: boolean;
}

/**
 * The runs cover the cases that a page has to tell apart: the game with [7, 37] has yet to begin,
 * the one with [-60, -30] is over, and the others are running.
 */
const games: Game[] = [
  {
    id: 3,
    sign: 'coins',
    path: 'root.gameInApp.home({"game":"quobaria"})',
    words: ['Quobaria', 'Catch the coins before they jump away.'],
    vietnamese: ['Quobaria', 'Bắt coin trước khi chúng nhảy đi.'],
    runs: [-30, 60],
  },
  {
    id: 298,
    sign: 'flash',
    path: 'root.lucky10k({})',
    words: ['Lucky draw', 'One turn a day.'],
    vietnamese: ['Rút thăm may mắn', 'Mỗi ngày một lượt.'],
    runs: [-10, 20],
  },
  {
    id: 12,
    sign: 'people',
    path: 'root.marketingGame({"game":"friendship-race"})',
    words: ['Friendship race', 'Invite friends and swap together.'],
    vietnamese: ['Đường đua tình bạn', 'Mời bạn bè và cùng nhau swap.'],
    runs: [-5, 25],
  },
  {
    id: 15,
    sign: 'news',
    path: 'root.gameInApp.home({"game":"price-guess"})',
    words: ['Guess the price', 'Where does Bitcoin stand tomorrow?'],
    vietnamese: ['Đoán giá', 'Ngày mai giá Bitcoin ở đâu?'],
    runs: [7, 37],
  },
  {
    id: 9,
    sign: 'chat',
    path: 'root.gameInApp.home({"game":"coin-quiz"})',
    words: ['Coin quiz', 'Ten questions about coins.'],
    vietnamese: ['Đố vui về coin', 'Mười câu hỏi về coin.'],
    runs: [-60, -30],
    hide_on_ios: true,
  },
];

/**
 * Used for the drawing and for the record, so the two can't drift apart. The record puts a slash
 * in front, the table of pictures does not.
 */
const coverOf = (id: number) => `gamehub/cover-${id}.png`;
const cover = ({ id, sign }: Game): [string, Picture] => [
  coverOf(id),
  { width: 496, height: 278, ground: '#E4D5F0', sign: signs[sign] },
];

export const gameHub: SandboxFeature = sandbox => {
  const { api, clock, pageSettings } = sandbox;
  serverSettings(sandbox).bring({ published_features: { gamehub: true, gamehub_ios: true } });

  showPictures(api, Object.fromEntries(games.map(cover)));

  const recordOf = ({ id, path, words, vietnamese, runs, hide_on_ios = false }: Game): GamehubItem => {
    const [title, description] = [said(words[0], vietnamese[0]), said(words[1], vietnamese[1])];
    // Counted from the clock at each request, so the dates move along when the clock is advanced.
    // The empty defaults are there for the types, since map no longer knows that there are two
    // values; runs always has both.
    const [start_date = '', end_date = ''] = runs.map(days => new Date(clock.now() + days * DAY).toISOString());
    const cover_image_url = `/${coverOf(id)}`;
    return { id, title, description, cover_image_url, path, start_date, end_date, hide_on_ios };
  };
  api.get('/api/v1/gamehub_items', async () => ({ gamehub_items: games.map(recordOf) }));
  api.get<{ Params: { id: string } }>('/api/v1/gamehub_items/:id', async ({ params }) => {
    // Ids are numbers and the parameter is text, so they are compared as text: 12 finds a game,
    // 012 does not.
    const found = games.find(({ id }) => String(id) === params.id);
    if (!found) missing("We can't find this game.", 'Không tìm thấy trò chơi này.');
    return recordOf(found);
  });

  // The games with sites of their own.
  pageSettings.GAME_SITES_URL = ({ protocol, host }) => `${protocol}://${host}/sandbox/game-sites/`;
  api.get<{ Params: { name: string }; Querystring: { lang?: string } }>(
    '/sandbox/game-sites/:name',
    async ({ params, query }, reply) => {
      const text = query.lang === 'vi' ? 'Trò chơi này có trang riêng.' : 'This game has a site of its own.';
      // The name goes into the page unescaped, so only small letters and hyphens are kept. No
      // markup can get in from the path: coin-quiz<b> becomes coin-quizb.
      const name = params.name.replace(/[^a-z-]/g, '');
      return reply
        .type('text/html; charset=utf-8')
        .send(
          `<!doctype html><meta name="viewport" content="width=device-width"><title>${name}</title><h1>${name}</h1><p>${text}`,
        );
    },
  );
};
