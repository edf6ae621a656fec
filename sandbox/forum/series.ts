/*
 * Serves the series of lessons and the posts in each. A series has no stored id: its place in the
 * list plus one is its id, so putting a new one in the middle renumbers those after it. Posts
 * point to their series by slug, and lessonsOf turns the book's newest-first order around to count
 * and to show them.
 */
import type { PostSeries } from '@/features/forum/posts/records';
import { said } from '../core/languages';
import { missing } from '../core/refuse';
import type { SandboxFeature } from '../core/sandbox';
import type { Cover } from './covers';
import { listed, postBook, type SandboxPost } from './postBook';

/** Which posts belong to which series stands with the posts. */
const all: { slug: string; name: string; cover: Cover }[] = [
  { slug: 'fendara-basic', name: said('Coins for beginners', 'Coin cho người mới bắt đầu'), cover: 'star' },
  { slug: 'fendara-intermediate', name: said('Beyond the first purchase', 'Sau lần mua đầu tiên'), cover: 'chart' },
  { slug: 'fendara-advance', name: said('How traders think', 'Người giao dịch nghĩ gì'), cover: 'swap' },
  { slug: 'fendara-zorv-feature', name: said('Get more out of Vantorix', 'Dùng Vantorix tốt hơn'), cover: 'shield' },
];

export const series: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const book = postBook(sandbox);
  // The first lesson stands first.
  const lessonsOf = (slug: string, country?: string): SandboxPost[] =>
    book
      .in(country)
      .filter(post => post.series === slug)
      .reverse();

  api.get<{ Querystring: { country_code?: string } }>('/api/v1/post_series', async ({ query }) => ({
    post_series: all.map(
      ({ slug, name, cover }, index): PostSeries => ({
        id: index + 1,
        slug,
        name,
        image_url: `/sandbox/covers/${cover}.svg`,
        published_posts_count: lessonsOf(slug, query.country_code).length,
      }),
    ),
  }));

  api.get<{ Params: { id: string }; Querystring: { page?: string; perPage?: string } }>(
    '/api/v1/post_series/:id/posts',
    async ({ params, query }) => {
      // Id 1 is the entry at index 0. Id 0, one past the end or a word finds no entry and is
      // refused.
      const found = all[Number(params.id) - 1];
      if (!found) missing("This series doesn't exist.", 'Loạt bài này không tồn tại.');
      const lessons = lessonsOf(found.slug);
      // Without perPage the whole series is one page, which is what listAt relies on.
      const size = Number(query.perPage) || lessons.length;
      // Page 2 with a size of 3 starts at index 3 and takes indexes 3 to 5. A page past the end is
      // empty.
      const first = ((Number(query.page) || 1) - 1) * size;
      return { posts: lessons.slice(first, first + size).map(listed) };
    },
  );
};
