import { POST_GROUP_CONFIG } from '@/core/env/globals';
import { aliasOfPostGroup } from '@/core/env/postGroups';
import type { RouteAction } from '@/core/location/records';
import type { PostGroup } from './records';

export { getPostGroupByAlias } from '@/core/env/postGroups';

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

/** The name that each group has in this country's addresses. */
export const getCurrentCountryPostGroupAliases = (): Record<string, string | undefined> =>
  Object.fromEntries(Object.keys(POST_GROUP_CONFIG).map(group => [group, aliasOfPostGroup(group)]));

const groupsByMode: Record<string, PostGroup> = { news: 'news', learn: 'knowledge' };

/** Two areas of the exchange are a group by themselves. */
export const getPostGroupByMode = (mode = '') => (Object.hasOwn(groupsByMode, mode) ? groupsByMode[mode] : undefined);

/** The forum's page of a group; its start page for "all". */
export const getPostGroupToParams = (group: string): RouteAction => ({
  type: 'root.forum',
  payload: { mode: 'forum', alias: aliasOfPostGroup(group) ?? '' },
});
