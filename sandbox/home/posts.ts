/*
 * Answers the home page's request for news posts from a fixed list, and draws their covers. The
 * records are built once, when the feature starts, and a post's place in the list sets its id,
 * slug, time, likes and comments; a post put on top therefore shifts these for the ones below. A
 * request filters by country, cuts out a page and returns the bare records, whose cover addresses
 * lead to the second route.
 */
import type { ForumPost } from '@/home/sections/posts/records';
import { said } from '../core/languages';
import type { SandboxFeature } from '../core/sandbox';
import { type Cover, drawCover } from './covers';

interface Written {
  title: string;
  cover: Cover;
  /** Only there; everywhere when absent. */
  country?: string;
}

/** The newest first, one every sixteen hours. */
const written: Written[] = [
  {
    title: said('What changes for coin owners in Vietnam this year', 'Năm nay có gì mới cho người giữ coin ở Việt Nam'),
    cover: 'landmark',
    country: 'vn',
  },
  {
    title: said('What changes for coin owners in Nigeria this year', 'Năm nay có gì mới cho người giữ coin ở Nigeria'),
    cover: 'landmark',
    country: 'ng',
  },
  {
    title: said(
      'What changes for coin owners in South Africa this year',
      'Năm nay có gì mới cho người giữ coin ở Nam Phi',
    ),
    cover: 'landmark',
    country: 'za',
  },
  {
    title: said('Five signs that a buyer is not who they say', 'Năm dấu hiệu người mua không như họ nói'),
    cover: 'shield',
  },
  {
    title: said('Bitcoin in December: a quiet end to a loud year', 'Bitcoin tháng 12: khép lại một năm sôi động'),
    cover: 'chart',
  },
  { title: said("How to read a trader's reviews", 'Cách đọc đánh giá về người giao dịch'), cover: 'star' },
  {
    title: said(
      'Bank transfers on holidays: which banks pay right away',
      'Chuyển khoản ngày lễ: ngân hàng nào chuyển ngay',
    ),
    cover: 'clock',
  },
  { title: said('Your first swap, step by step', 'Lần swap đầu tiên, từng bước một'), cover: 'swap' },
  { title: said('What a network fee pays for', 'Phí mạng dùng để làm gì'), cover: 'chart' },
];

/** The forum's posts, as far as the home page shows them. */
export const posts: SandboxFeature = ({ api, options }) => {
  // One hour in seconds, the unit of the timestamp; the start is divided by 1000 to match.
  const HOURS = 3600;
  // Index 2, for example, gets id 8998, a time 2 * 16 + 2 = 34 hours before the start, 26 likes
  // and 2 comments. `country` stays beside the record for the filter and does not reach the
  // answer.
  const all = written.map((post, index) => ({
    ...post,
    record: {
      id: 9000 - index,
      slug: `post-${9000 - index}`,
      title: post.title,
      description: '',
      cover_image_url: `/sandbox/covers/${post.cover}.svg`,
      published_at_timestamp: Math.floor(options.start / 1000) - (index * 16 + 2) * HOURS,
      group: 'news',
      likes_count: 12 + index * 7,
      comments_count: index,
      is_game: false,
      author_name: 'Vantorix',
    } satisfies ForumPost,
  }));

  api.get<{ Querystring: { country_code?: string; page?: string; perPage?: string } }>(
    '/api/v1/posts',
    async ({ query }) => {
      // `||` and not `??`, because an absent value becomes `NaN`, which `??` would keep. Zero
      // falls back to the default too.
      const size = Number(query.perPage) || 10;
      const page = Number(query.page) || 1;
      // With `vn` this leaves seven posts, and without a country code the six that belong
      // everywhere.
      const here = all.filter(({ country }) => !country || country === query.country_code);
      // Counted after the filter: of seven posts at three a page, page 2 names 3 as the next, and
      // page 3 names null.
      return {
        posts: here.slice((page - 1) * size, page * size).map(({ record }) => record),
        meta: { next_page: page * size < here.length ? page + 1 : null, total_items: here.length },
      };
    },
  );

  api.get<{ Params: { cover: string } }>('/sandbox/covers/:cover.svg', async ({ params }, reply) =>
    reply.header('cache-control', 'public, max-age=86400').type('image/svg+xml').send(drawCover(params.cover)),
  );
};
