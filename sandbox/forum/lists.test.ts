import { readFileSync } from 'node:fs';
import type { FastifyRequest } from 'fastify';
import type { ForumPost } from '@/features/forum/posts/records';
import { useExchange } from '../testing';
import { firstPosts } from './firstPosts';
import { postBook } from './postBook';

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
  await ask('POST', `${path}/like`);
  expect((await ask('GET', `${path}/interaction`)).body).toEqual({
    liked_by_current_user: true,
    likes_count: Number(post?.likes_count) + 1,
  });
  expect((await ask('GET', `/api/v1/post_likes?post_ids[]=${post?.id}&post_ids[]=1`)).body.post_likes).toHaveLength(1);
  await ask('POST', `${path}/unlike`);
  expect((await ask('GET', `${path}/interaction`)).body.likes_count).toBe(post?.likes_count);
});

test('the posts of a list can be read and followed without code, under the name of the list', async () => {
  const { api } = exchange.sandbox;
  const template = readFileSync('public/firstPost.html', 'utf8');
  const view = (url: string) =>
    firstPosts(api)({ url, headers: {}, query: {}, protocol: 'https', host: 'localhost' } as FastifyRequest, template);
  const hostile = '</title><script>steal()</script>';
  postBook(exchange.sandbox).publish({ group: 'discussion', title: hostile, content: '', author_name: 'linh' });

  const discussions = (await view('/forum/vn-en/thao-luan')) ?? { head: '', body: '' };
  expect(discussions.title).toBe('What people ask about coins');
  expect(discussions.body).toContain('<a href="/forum/vn/8002-how-do-you-set-the-price-of-your-offers">How do you');
  expect(discussions.body).not.toContain('<script');
  expect(discussions.body).toContain('<a href="/forum/vn/kien-thuc">Learn</a>');
  expect(discussions.head).toContain('/forum/vn/thao-luan">');
  expect((await view('/learn/vn'))?.title).toBe('Learn about coins');
  expect((await view('/forum/ng/author/linh'))?.body).toContain('Do you keep a little USDT');
  expect((await view('/forum/za-vi/series/1-fendara-basic'))?.title).toBe('Coin cho người mới bắt đầu');
  for (const other of ['/forum/vn/submit-post', '/forum/vn/news', '/forum/vn/series/99-gone', '/btc/vn', '/forum/xx'])
    expect(await view(other)).toBeUndefined();
});
