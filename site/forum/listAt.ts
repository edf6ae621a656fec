import { FORUM_POST_GROUPS, getPostGroupByMode } from '@/features/forum/posts/groups';
import type { ForumPost, PostSeries } from '@/features/forum/posts/records';
import { forum as english } from '@/words/en/forum';
import { forum as vietnamese } from '@/words/vi/forum';
import type { Reader, Visit } from '../visit';

interface PostList {
  title: string;
  /** The one address under which search engines know it. */
  address: string;
  description?: string;
  posts: ForumPost[];
}

/** What a group of posts is called in a country's addresses. */
const aliasOf = (group: string, { country, env }: Reader) => {
  const names = env.postGroupConfig[group];
  return names?.[country] ?? names?.default;
};
const groupOf = (alias: string, reader: Reader) =>
  Object.keys(reader.env.postGroupConfig).find(group => aliasOf(group, reader) === alias);

/** The way to each group that the forum has tabs for. */
export const groupLinks = (reader: Reader) =>
  FORUM_POST_GROUPS.filter(group => group !== 'go-spin-to-win' || reader.country === 'za').map(group => {
    const key = `forum_${group.replaceAll('-', '_')}_tab` as 'forum_news_tab';
    const title = reader.said(english[key] ?? 'Spin to Win', vietnamese[key] ?? 'Spin to Win');
    return { title, address: `/forum/${reader.country}/${aliasOf(group, reader)}` };
  });

/** The list of posts that an address names; nothing when it names none. */
export async function listAt({ mode = '', rest }: Visit, reader: Reader): Promise<PostList | undefined> {
  const { country, ask, say } = reader;
  const postsOf = async (path: string, query: object = {}) =>
    (await ask<{ posts?: ForumPost[] }>(path, { country_code: country, ...query }))?.posts ?? [];

  const [, place = '', name, more] = decodeURIComponent(rest).split('/');
  if (more !== undefined) return;
  if (place === 'author' && name)
    return {
      title: name,
      address: `/forum/${country}/author/${encodeURIComponent(name)}`,
      posts: await postsOf('/api/v1/posts/by_author', { author_name: name }),
    };
  if (place === 'series' && name) {
    const id = Number.parseInt(name, 10);
    const all = await ask<{ post_series: PostSeries[] }>('/api/v1/post_series', { country_code: country });
    const series = all?.post_series.find(one => one.id === id);
    if (!series) return;
    const posts = await postsOf(`/api/v1/post_series/${id}/posts`);
    return { title: series.name, address: `/forum/series/${id}-${series.slug}`, posts };
  }
  const group = getPostGroupByMode(mode) ?? (place ? groupOf(place, reader) : 'all');
  if (!group || name) return;
  // What the app tells search engines about a group.
  const word = (field: 'title' | 'desc') => say(`cano_${field}_forum_${group.replaceAll('-', '_')}`);
  return {
    title: word('title'),
    description: word('desc'),
    address: `/${[mode, country, place].filter(Boolean).join('/')}`,
    posts: await postsOf('/api/v1/posts', { group, perPage: 20 }),
  };
}
