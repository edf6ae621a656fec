/*
 * Serves invented press articles about the projects, one route for each entry of a table. Title
 * and paragraphs are held in English and Vietnamese together, so both languages share one address,
 * unlike the projects' own sites, which have a path for each.
 */
import { said } from '../../core/languages';
import type { SandboxFeature } from '../../core/sandbox';
import { sitePage } from '../../core/sitePage';

/** What newspapers wrote about the projects, by path. */
const articles: Record<string, { title: string; paragraphs: string[] }> = {
  ferry: {
    title: said('A ferry, a river and 2,300 owners', 'Một chuyến phà, một dòng sông và 2.300 chủ sở hữu'),
    paragraphs: [
      said(
        'The ferry leaves when it is full, also on the days when a camera stands on it. Those who pay for the film are often among the passengers.',
        'Phà đầy khách thì rời bến, kể cả những hôm trên phà có máy quay. Người góp tiền làm phim nhiều khi cũng là hành khách.',
      ),
      said(
        'Asked what they expect, most of them said: to see my name at the end of the film.',
        'Khi được hỏi mong đợi gì, đa số trả lời: được thấy tên mình ở cuối phim.',
      ),
    ],
  },
  owners: {
    title: said('Who owns a song?', 'Ai sở hữu một bài hát?'),
    paragraphs: [
      said(
        'One play brings in less than a cent, and that is shared by everyone who owns a part. A year of plays is another matter.',
        'Một lượt nghe mang về chưa đến một xu, lại chia cho mọi người sở hữu. Cả năm cộng lại thì là chuyện khác.',
      ),
    ],
  },
  risk: {
    title: said('Read this before you buy a part of a film', 'Đọc bài này trước khi mua một phần bộ phim'),
    paragraphs: [
      said(
        'Ask: a share of what? After which costs? Who counts? When is it paid? What happens if the film is never finished?',
        'Hãy hỏi: phần của khoản gì? Sau khi trừ chi phí nào? Ai tính? Bao giờ trả? Nếu phim không bao giờ xong thì sao?',
      ),
      said(
        'A project that has no answer may still be a good film. It is no good investment.',
        'Dự án không trả lời được vẫn có thể là phim hay. Nhưng đó không phải khoản đầu tư tốt.',
      ),
    ],
  },
};

/**
 * A new entry in `articles` is enough to publish another article, as its key becomes the end of
 * the address: `ferry` is served at `/artuvo/press/ferry`.
 */
export const newspapers: SandboxFeature = ({ api }) => {
  // Each turn of the loop has its own `article`, so every handler keeps the right one. The page is
  // put together when it is asked for, not at start.
  for (const [path, article] of Object.entries(articles))
    api.get(`/artuvo/press/${path}`, async (_, reply) =>
      reply.type('text/html; charset=utf-8').send(sitePage(article)),
    );
};
