import { POST_GROUP_CONFIG, SERVER_ENV } from './globals';

/** The name that a group of the forum's posts has in this country's addresses. */
export const aliasOfPostGroup = (group: string): string | undefined => {
  const aliases = POST_GROUP_CONFIG[group];
  return aliases?.[SERVER_ENV.current_country ?? ''] ?? aliases?.default;
};

/** Whoever follows an old name lands where everything is. */
export const getPostGroupByAlias = (alias?: string) =>
  (alias && Object.keys(POST_GROUP_CONFIG).find(group => aliasOfPostGroup(group) === alias)) || 'all';
