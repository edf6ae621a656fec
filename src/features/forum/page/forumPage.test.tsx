/*
 * Checks the forum page from three sides: which neighbours a group offers, what the page shows for
 * its parameters, and what pulling down loads again. The answers come from a test server, and the
 * features are those the page itself exports.
 */
import { act, screen, waitFor, within } from '@testing-library/react-native';
import { View } from 'react-native';
import { takeEvery } from 'typed-redux-saga';
import * as analytics from '@/core/analytics/sendEventLog';
import { reloadScreenSuccess } from '@/core/app-state/actions';
import { setEnvConfig } from '@/core/env/globals';
import type { Action } from '@/core/store';
import type { PageProps } from '@/navigation';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { FORUM_POST_GROUPS } from '../posts';
import { examplePost } from '../posts/example';
import { default as ForumPage, features, refresh } from '.';
import { groupItems } from './groupItems';

const serverEnv = { current_country: 'vn', locale: 'en' };
// Set before each test, so that none depends on the one before. Every known group gets an entry
// with its own name as the default.
beforeEach(() =>
  setEnvConfig({
    serverEnv,
    postGroupConfig: Object.fromEntries(FORUM_POST_GROUPS.map(group => [group, { default: group }])),
  }),
);

// Group, options, country and the expected values in their order. Locale, country and the fendara
// switch add members at the end of the discussion family, while "all" has no neighbours.
test.each([
  ['news', {}, 'vn', ['news', 'knowledge']],
  ['discussion', { locale: 'fr' }, 'za', ['discussion', 'blog', 'announcement', 'game', 'go-spin-to-win']],
  ['discussion', { locale: 'vi' }, 'vn', ['discussion', 'blog', 'announcement', 'game', 'artuvo']],
  ['blog', { forumFendaraEnabled: true }, 'vn', ['discussion', 'blog', 'announcement', 'game', 'fendara']],
  ['all', {}, 'za', []],
])('readers of "%s" (%j, %s) are offered its family', (group, options, country, offered) => {
  const select = jest.fn();
  const items = groupItems(group, select, false, options, country);
  expect(items.map(({ value }) => value)).toEqual(offered);
  items[0]?.onClick();
  // For "all" there is no first item, so both sides are empty and select must not have been
  // called. Otherwise it was called once, with the target of the first item.
  expect(select.mock.calls).toEqual(items.slice(0, 1).map(({ to }) => [to]));
});

const open = (params: PageProps['match']['params']) => renderApp(<ForumPage match={{ params }} />, ...(features ?? []));

test('the front page has something of every group, four series in two rows, and one main heading', async () => {
  const log = jest.spyOn(analytics, 'sendEventLog');
  server.answers('/api/v1/posts', { posts: [examplePost()], meta: {} });
  server.answers('/api/v1/posts/pinned', { posts: [8, 9].map(id => examplePost({ id })) });
  const series = { slug: 'first-steps', name: 'First steps', image_url: '/a.png', published_posts_count: 2 };
  // The four series differ by id and share a name, so the name has to appear four times.
  server.answers('/api/v1/post_series', { post_series: [1, 2, 3, 4].map(id => ({ ...series, id })) });
  open({ mode: 'forum', alias: '' });
  expect(await screen.findAllByText('First steps')).toHaveLength(4);
  // The order matters here: the series stand between "knowledge" and "blog", where the two lists
  // of groups meet.
  expect(screen.getAllByTestId(/^home-/).map(({ props }) => props.testID)).toEqual([
    ...['home-news', 'home-discussion', 'home-game', 'home-knowledge', 'home-post-series', 'home-blog'],
    ...['home-announcement', 'home-artuvo'],
  ]);
  await waitFor(() => expect(within(screen.getByTestId('pinned-posts')).getAllByRole('link')).toHaveLength(2));
  // The sections bring headings too, and exactly one on the whole page may have level 1.
  const headings = screen.getAllByRole('heading').filter(({ props }) => props['aria-level'] === 1);
  expect(headings).toHaveLength(1);
  // The start page offers the families of "news" and "discussion" in one row.
  expect(screen.getAllByRole('tab')).toHaveLength(8);
  expect(screen.getByRole('button', { name: 'Write an article' })).toBeOnTheScreen();
  // Lets late effects run first, so that a second log entry would be counted.
  await act(async () => {});
  expect(log.mock.calls.filter(([name]) => name === 'view_forum_home')).toHaveLength(1);
});

test('an area that is a group by itself shows that group', async () => {
  server.answers('/api/v1/posts', { posts: [examplePost({ group: 'knowledge' })], meta: {} });
  server.answers('/api/v1/posts/top_posts', []);
  // There is no alias here: the mode alone has to lead to the group "knowledge".
  open({ mode: 'learn' });
  expect(await screen.findByRole('heading', { name: 'Learn' })).toBeOnTheScreen();
  await waitFor(() => expect(server.requests.some(({ path }) => path.includes('group=knowledge'))).toBe(true));
});

// The number is how many lists of posts are fetched: one for each of the seven groups on the start
// page, a single one for "news".
test.each([
  [{ mode: 'forum', alias: '' }, 7],
  [{ mode: 'news' }, 1],
])('who pulls down %j gets it anew, and the spinner ends', async (params, lists) => {
  server.answers('/api/v1/posts', { posts: [], meta: {} });
  server.answers('/api/v1/posts/pinned', { posts: [] });
  server.answers('/api/v1/post_series', { post_series: [] });
  const ended = jest.fn();
  const watchEnd = function* () {
    yield* takeEvery(reloadScreenSuccess, ({ payload }) => void ended(payload));
  };
  // An empty view stands in for the page, so the requests counted below come from the refresh and
  // not from mounted lists.
  const { store } = renderApp(<View />, ...(features ?? []), { routines: { watchEnd } });
  act(() => void store.dispatch(refresh?.({ params }, 'FORUM') as Action));
  // The name given to the refresh comes back once when the loading is over.
  await waitFor(() => expect(ended.mock.calls).toEqual([['FORUM']]));
  // The question mark keeps pinned posts and series out of the count, since their paths go on
  // differently.
  expect(server.requests.filter(({ path }) => path.startsWith('/api/v1/posts?'))).toHaveLength(lists);
});
