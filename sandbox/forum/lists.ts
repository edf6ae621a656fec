/*
 * Answers the forum's list requests from the one post book. Each route narrows the book's posts,
 * which come newest first and without unlisted ones, and strips them with listed before they
 * leave. Group, author and search results also go through page, which adds the paging data.
 */
import type { PostsPage } from '@/features/forum/posts/records';
import { inLanguage, languageOf } from '../core/languages';
import { pageOf } from '../core/paging';
import type { SandboxFeature } from '../core/sandbox';
import { listed, postBook, type SandboxPost } from './postBook';

interface Query {
  country_code?: string;
  group?: string;
  page?: string;
  perPage?: string;
  author_name?: string;
}

const page = (posts: SandboxPost[], query: { page?: string; per_page?: string }): PostsPage => {
  // The query is spread last, so a per_page that is present but undefined would replace the "10".
  // That is why the group route fills in its own default.
  const { items, meta } = pageOf(posts, { per_page: '10', ...query });
  // Some pages read the number of posts by its older name.
  return { posts: items.map(listed), meta: { ...meta, total_count: meta.total_items } as PostsPage['meta'] };
};

const likes = (one: SandboxPost, other: SandboxPost) => other.likes_count - one.likes_count;

/** The forum's lists: by group, by author, those on top, and what is found by its words. */
export const postLists: SandboxFeature = sandbox => {
  const { api } = sandbox;
  const book = postBook(sandbox);
  const ofGroup = ({ country_code, group = 'all' }: Query) =>
    book.in(country_code).filter(post => group === 'all' || post.group === group);

  api.get<{ Querystring: Query }>('/api/v1/posts', async ({ query }) =>
    page(ofGroup(query), { page: query.page, per_page: query.perPage ?? '10' }),
  );
  api.get<{ Querystring: Query }>('/api/v1/posts/pinned', async ({ query }) => ({
    posts: book
      .in(query.country_code)
      .filter(({ isPinned }) => isPinned)
      .map(listed),
  }));
  // Sorting happens in place, but on the fresh array that filter made, so the book keeps its order
  // by date. Posts with equal likes stay newest first.
  api.get<{ Querystring: Query }>('/api/v1/posts/top_posts', async ({ query }) =>
    ofGroup(query).sort(likes).slice(0, 5).map(listed),
  );
  api.get<{ Querystring: Query }>('/api/v1/posts/by_author', async ({ query }) => {
    // Without an author_name the right side is undefined, which equals no name, and the list is
    // empty.
    const isTheirs = ({ author_name }: SandboxPost) => author_name.toLowerCase() === query.author_name?.toLowerCase();
    return page(book.in(query.country_code).filter(isTheirs), { page: query.page });
  });

  api.get<{ Querystring: { query?: string; country_code?: string; page?: string; per_page?: string } }>(
    '/api/v1/posts/search',
    async request => {
      const { query: words = '', country_code, ...paging } = request.query;
      // People see that we are looking.
      await new Promise(done => setTimeout(done, 300));
      const read = (post: SandboxPost) => inLanguage(`${post.title} ${post.description}`, languageOf(request));
      // A blank search becomes an empty string, which every text includes, so it finds all posts
      // of the country.
      const found = book.in(country_code).filter(post => read(post).toLowerCase().includes(words.trim().toLowerCase()));
      return page(found, paging);
    },
  );
};
