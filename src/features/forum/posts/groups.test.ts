/*
 * Checks that the way from a group to its forum page can be followed back, and that a post gets
 * the same address whichever kind of record names it.
 */
import { setEnvConfig } from '@/core/env/globals';
import {
  FORUM_POST_GROUPS,
  getPostDetailsToParams,
  getPostGroupByAlias,
  getPostGroupByMode,
  getPostGroupToParams,
} from '.';

// News has a name of its own in this country while knowledge has only the default, so both ways of
// finding an alias are covered.
beforeEach(() =>
  setEnvConfig({
    serverEnv: { current_country: 'vn' },
    postGroupConfig: { news: { default: 'news', vn: 'tin-tuc' }, knowledge: { default: 'knowledge' } },
  }),
);

test("each group's page leads back to the group, and an unknown name to all", () => {
  expect(getPostGroupToParams('news').payload).toEqual({ mode: 'forum', alias: 'tin-tuc' });
  for (const group of ['all', 'news', 'knowledge']) {
    const { mode, alias } = getPostGroupToParams(group).payload as { mode: string; alias: string };
    // The mode is tried first. These pages all have the mode "forum", which is no group, so the
    // alias decides.
    expect(getPostGroupByMode(mode) ?? getPostGroupByAlias(alias)).toBe(group);
  }
  expect(getPostGroupByAlias('news')).toBe('all'); // that is its name elsewhere
  // Plain objects inherit a "constructor" key; Object.hasOwn keeps it from passing for a group.
  expect(['learn', 'forum', 'constructor'].map(getPostGroupByMode)).toEqual(['knowledge', undefined, undefined]);
  // A Set drops repeats, so equal sizes mean that no group is listed twice.
  expect(new Set(FORUM_POST_GROUPS).size).toBe(FORUM_POST_GROUPS.length);
});

test('a post is addressed by its name, however it is known, and keeps the query that it is given', () => {
  const query = { utm_source: 'homepage_news' };
  const page = { type: 'root.postDetails', payload: { mode: 'forum', id: 5, canonical: 'a-post' } };
  expect(getPostDetailsToParams({ id: 5, slug: 'a-post' }, query)).toEqual({ ...page, query });
  expect(getPostDetailsToParams({ id: 5, canonical: 'a-post' })).toEqual(page);
});
