/*
 * Resolves the address of a forum list into a title, one canonical address and the posts to show.
 * The path is tried as an author first, then as a series, and otherwise as a group, while the
 * passed-in ask fetches the posts. Links and lookups go through the same alias table, in which a
 * country's own name for a group comes before the default.
 */
import { FORUM_POST_GROUPS, getPostGroupByMode } from '@/features/forum/posts/groups';
import type { ForumPost, PostSeries } from '@/features/forum/posts/records';
import type { readMarket } from '@/navigation/router/market';
import { forum as englishForum } from '@/words/en/forum';
import { navigationHeads as english } from '@/words/en/navigationHeads';
import { forum as vietnameseForum } from '@/words/vi/forum';
import { navigationHeads as vietnamese } from '@/words/vi/navigationHeads';
import type { askForPage } from '../core/askForPage';
import { said } from '../core/languages';
import { postGroupConfig } from './groups';

interface PostList {
  title: string;
  /** The one address under which search engines know it. */
  address: string;
  description?: string;
  posts: ForumPost[];
}

/** What the app tells search engines about a group. */
function wordsOf(group: string) {
  const word = (field: 'title' | 'desc') => {
    const key = `cano_${field}_forum_${group.replaceAll('-', '_')}` as 'cano_title_forum_all';
    return said(english[key], vietnamese[key]);
  };
  return { title: word('title'), description: word('desc') };
}

const aliasOf = (group: string, country: string) => {
  const names = postGroupConfig[group];
  return names?.[country] ?? names?.default;
};
/**
 * Runs aliasOf backwards by trying each group. Where a country has its own alias, the default one
 * finds nothing there, and of two groups with the same alias the first in the config wins.
 */
const groupOf = (alias: string, country: string) =>
  Object.keys(postGroupConfig).find(group => aliasOf(group, country) === alias);

/** The way to each group that the forum has tabs for. */
export const groupLinks = (country: string) =>
  FORUM_POST_GROUPS.filter(group => group !== 'go-spin-to-win' || country === 'za').map(group => {
    const key = `forum_${group.replaceAll('-', '_')}_tab` as 'forum_news_tab';
    const title = said(englishForum[key] ?? 'Spin to Win', vietnameseForum[key] ?? 'Spin to Win');
    return { title, address: `/forum/${country}/${aliasOf(group, country)}` };
  });

/** The list of posts that an address names; nothing when it names none. */
export async function listAt(
  { mode = '', country = '', rest }: ReturnType<typeof readMarket>,
  ask: ReturnType<typeof askForPage>,
): Promise<PostList | undefined> {
  const postsOf = async (path: string, query: object = {}): Promise<ForumPost[]> =>
    (await ask(path, { country_code: country, ...query })).json().posts ?? [];

  // The path starts with a slash, so the first piece is empty and skipped: "/author/linh" gives
  // place "author" and name "linh". A further piece names no list.
  const [, place = '', name, more] = decodeURIComponent(rest).split('/');
  if (more !== undefined) return;
  if (place === 'author' && name)
    return {
      title: name,
      address: `/forum/${country}/author/${encodeURIComponent(name)}`,
      posts: await postsOf('/api/v1/posts/by_author', { author_name: name }),
    };
  if (place === 'series' && name) {
    // Reads the leading digits, so "2-fendara-basic" still means series 2, and the address
    // returned carries that series' own slug. Without digits this is NaN, which equals no id.
    const id = Number.parseInt(name, 10);
    const all: PostSeries[] = (await ask('/api/v1/post_series', { country_code: country })).json().post_series;
    const series = all.find(one => one.id === id);
    if (!series) return;
    const posts = await postsOf(`/api/v1/post_series/${id}/posts`);
    return { title: series.name, address: `/forum/series/${id}-${series.slug}`, posts };
  }
  // The mode decides before the place does. With neither, the group is "all"; an unknown alias
  // leaves it undefined, and the address names nothing.
  const group = getPostGroupByMode(mode) ?? (place ? groupOf(place, country) : 'all');
  if (!group || name) return;
  const address = [mode, country, place].filter(Boolean).join('/');
  return {
    ...wordsOf(group),
    address: `/${address}`,
    posts: await postsOf('/api/v1/posts', { group, perPage: 20 }),
  };
}
