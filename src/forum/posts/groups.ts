import { POST_GROUP_CONFIG, SERVER_ENV } from '@/core/env/globals';
import type { RouteAction } from '@/core/location/records';
import type { PostGroup } from './records';

/** In the order of the forum's tabs. */
export const FORUM_POST_GROUPS: PostGroup[] = [
  'news',
  'knowledge',
  'discussion',
  'blog',
  'announcement',
  'game',
  'fendara',
  'artuvo',
  'go-spin-to-win',
];

const aliasOf = (group: string) => {
  const aliases = POST_GROUP_CONFIG[group];
  return aliases?.[SERVER_ENV.current_country ?? ''] ?? aliases?.default;
};

/** The name that each group has in this country's addresses. */
export const getCurrentCountryPostGroupAliases = (): Record<string, string | undefined> =>
  Object.fromEntries(Object.keys(POST_GROUP_CONFIG).map(group => [group, aliasOf(group)]));

const groupsByMode: Record<string, PostGroup> = { news: 'news', learn: 'knowledge' };

/** Two areas of the exchange are a group by themselves. */
export const getPostGroupByMode = (mode = '') => (Object.hasOwn(groupsByMode, mode) ? groupsByMode[mode] : undefined);

/** Whoever follows an old name lands where everything is. */
export const getPostGroupByAlias = (alias?: string) =>
  (alias && Object.keys(POST_GROUP_CONFIG).find(group => aliasOf(group) === alias)) || 'all';

/** The forum's page of a group; its start page for "all". */
export const getPostGroupToParams = (group: string): RouteAction => ({
  type: 'root.forum',
  payload: { mode: 'forum', alias: aliasOf(group) ?? '' },
});
