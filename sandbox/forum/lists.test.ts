/*
 * Runs the forum's lists, search and likes through requests to the sandbox. The expected totals
 * are counts of the written posts, so adding a news post or putting "bitcoin" into another title
 * or description changes them.
 */
import type { ForumPost } from '@/features/forum/posts/records';
import { useExchange } from '../testing';

const exchange = useExchange();

test.each(['vn', 'ng', 'za'])(
  'in %s the forum has something of everything, also for those who search',
  async country => {
    const ask = exchange.as();
    const count = async (group: string) =>
      (await ask('GET', `/api/v1/posts?country_code=${country}&group=${group}`)).body.meta.total_items;
    expect(await count('news')).toBe(25);
    expect(await count('discussion')).toBe(12);
    expect(await count('go-solvira')).toBe(0);
    for (const locale of ['en', 'vi']) {
      const search = `/api/v1/posts/search?country_code=${country}&locale=${locale}&per_page=10&query=`;
      const { posts, meta } = (await ask('GET', `${search}bitcoin`)).body;
      // Twelve hits at ten a page fill the first page and leave two for page 2.
      expect([posts.length, meta.total_items, meta.next_page]).toEqual([10, 12, 2]);
      expect((await ask('GET', `${search}xyz`)).body.posts).toEqual([]);
    }
  },
);

test('a second like counts once, and can be taken back', async () => {
  const ask = exchange.as('linh');
  const [post]: ForumPost[] = (await ask('GET', '/api/v1/posts?country_code=vn&group=news')).body.posts;
  const path = `/api/v1/posts/${post?.id}`;
  await ask('POST', `${path}/like`);
  // The repeated like must leave the count one above the number read at the start, not two.
  await ask('POST', `${path}/like`);
  expect((await ask('GET', `${path}/interaction`)).body).toEqual({
    liked_by_current_user: true,
    likes_count: Number(post?.likes_count) + 1,
  });
  // Two ids are asked for, but this reader liked one of them, so one entry comes back.
  expect((await ask('GET', `/api/v1/post_likes?post_ids[]=${post?.id}&post_ids[]=1`)).body.post_likes).toHaveLength(1);
  await ask('POST', `${path}/unlike`);
  expect((await ask('GET', `${path}/interaction`)).body.likes_count).toBe(post?.likes_count);
});
