import { FORUM_POST_GROUPS, getPostGroupByMode } from '@/features/forum/posts/groups';
import type { ForumPost, PostSeries, PostsPage } from '@/features/forum/posts/records';
import { aboutSeries } from '@/features/forum/series/aboutSeries';
import type { FirstView } from '../records';
import type { Reader, Visit } from '../visit';

interface PostList extends Pick<FirstView, 'title' | 'description' | 'image' | 'params'> {
  heading: string;
  posts: ForumPost[];
  page?: number;
  pageCount?: number;
  /** The address names a list, and there is none of this name, or no such page of it. */
  isMissing?: boolean;
}

/** What a group of posts is called in a country's addresses. */
export const aliasOf = (group: string, { country, env }: Reader) => {
  const names = env.postGroupConfig[group];
  return names?.[country] ?? names?.default;
};
const groupOf = (alias: string, reader: Reader) =>
  Object.keys(reader.env.postGroupConfig).find(group => aliasOf(group, reader) === alias);

/** The way to each group that the forum has tabs for. */
export const groupLinks = (reader: Reader) =>
  FORUM_POST_GROUPS.filter(group => group !== 'go-spin-to-win' || reader.country === 'za').map(group => {
    const key = `forum_${group.replaceAll('-', '_')}_tab`;
    const title = group === 'go-spin-to-win' ? 'Spin to Win' : reader.say(key);
    return { title, address: `/forum/${reader.market}/${aliasOf(group, reader)}` };
  });

/** The list of posts that an address names; nothing when it names none. */
export async function listAt({ mode = '', rest, page }: Visit, reader: Reader): Promise<PostList | undefined> {
  const { country, site, ask, say } = reader;
  const pageOf = async (path: string, query: object) => {
    const { posts = [], meta } = (await ask<Partial<PostsPage>>(path, { country_code: country, page, ...query })) ?? {};
    return { posts, page, pageCount: meta?.total_pages, isMissing: page > 1 && posts.length === 0 };
  };

  const [, place = '', name, more] = decodeURIComponent(rest).split('/');
  if (more !== undefined) return;
  if (place === 'author' && name) {
    const list = await pageOf('/api/v1/posts/by_author', { author_name: name });
    return { ...list, heading: name, isMissing: list.posts.length === 0 };
  }
  if (place === 'series' && name) {
    const id = Number.parseInt(name, 10);
    const all = await ask<{ post_series: PostSeries[] }>('/api/v1/post_series', { country_code: country });
    const series = all?.post_series.find(one => one.id === id);
    if (!series) return { heading: '', posts: [], isMissing: true };
    const posts = (await ask<{ posts: ForumPost[] }>(`/api/v1/post_series/${id}/posts`))?.posts ?? [];
    const params = { canonical: series.slug };
    return { ...aboutSeries(series, posts, site), title: series.name, heading: series.name, params, posts };
  }
  const group = getPostGroupByMode(mode) ?? (place ? groupOf(place, reader) : 'all');
  if (!group || name) return;
  const heading = say(`cano_title_forum_${group.replaceAll('-', '_')}`);
  if (group !== 'all') return { heading, ...(await pageOf('/api/v1/posts', { group })) };
  // The start page shows the newest of all; the way to the others leads through the groups.
  const { posts } = await pageOf('/api/v1/posts', { group, page: 1, perPage: 20 });
  return { heading, posts };
}
