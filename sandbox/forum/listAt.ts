import { getPostGroupByMode } from '@/forum/posts/groups';
import type { ForumPost, PostSeries } from '@/forum/posts/records';
import type { readMarket } from '@/navigation/router/market';
import { heads as english } from '@/words/en/heads';
import { heads as vietnamese } from '@/words/vi/heads';
import type { askForPage } from '../core/askForPage';
import { said } from '../core/languages';
import { postGroupConfig } from './groups';

interface PostList {
  title: string;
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

const groupOf = (alias: string, country: string) =>
  Object.entries(postGroupConfig).find(([, names]) => (names[country] ?? names.default) === alias)?.[0];

/** The list of posts that an address names; nothing when it names none. */
export async function listAt(
  { mode = '', country = '', rest }: ReturnType<typeof readMarket>,
  ask: ReturnType<typeof askForPage>,
): Promise<PostList | undefined> {
  const postsOf = async (path: string, query: object = {}): Promise<ForumPost[]> =>
    (await ask(path, { country_code: country, ...query })).json().posts ?? [];

  const [, place = '', name, more] = decodeURIComponent(rest).split('/');
  if (more !== undefined) return;
  if (place === 'author' && name)
    return { title: name, posts: await postsOf('/api/v1/posts/by_author', { author_name: name }) };
  if (place === 'series' && name) {
    const id = Number.parseInt(name, 10);
    const all: PostSeries[] = (await ask('/api/v1/post_series', { country_code: country })).json().post_series;
    const title = all.find(series => series.id === id)?.name;
    return title ? { title, posts: await postsOf(`/api/v1/post_series/${id}/posts`) } : undefined;
  }
  const group = getPostGroupByMode(mode) ?? (place ? groupOf(place, country) : 'all');
  if (!group || name) return;
  return { ...wordsOf(group), posts: await postsOf('/api/v1/posts', { group, perPage: 20 }) };
}
