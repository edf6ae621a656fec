import type { ForumPost, PostsPage } from './records';

/** A list of posts, read page after page. */
export interface PagedPosts {
  loading: boolean;
  error: string | null;
  posts: ForumPost[];
  meta?: PostsPage['meta'];
}

type Lists = Partial<Record<string, PagedPosts>>;
const empty: PagedPosts = { loading: false, error: null, posts: [] };

const change = (lists: Lists, key: string, list: Partial<PagedPosts>): Lists => ({
  ...lists,
  [key]: { ...empty, ...lists[key], ...list },
});

/** How lists that are kept by a name (a group, an author) take in what comes. */
export const beginPage = (lists: Lists, key: string, initial?: boolean) =>
  change(lists, key, { loading: true, error: null, ...(initial && { posts: [] }) });

export function addPage(lists: Lists, key: string, { posts, meta }: PostsPage) {
  const before = lists[key]?.posts ?? [];
  // A new post moves the others on: the last ones of a page come again on the next.
  const more = posts.filter(({ id }) => !before.some(one => one.id === id));
  return change(lists, key, { loading: false, error: null, posts: [...before, ...more], meta });
}

export const failPage = (lists: Lists, key: string, { message }: { message: string }) =>
  change(lists, key, { loading: false, error: message, posts: [] });
