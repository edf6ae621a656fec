/*
 * Tests the list of games and the preview of a single one as whole pages, then the two plain
 * functions beneath them. The helper where wraps a page module with one more routine that sets the
 * country and its published features, so each test decides who may see what. Presses on games are
 * checked by the moves that the navigation records.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { put, takeEvery } from 'typed-redux-saga';
import { setEnvConfig } from '@/core/env/globals';
import { setCurrentUser, setUserLoading } from '@/core/session/actions';
import { NOT_FOUND, type PageModule } from '@/navigation';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { statusOf } from './card/statusOf';
import { mappingGameRouter } from './games';
import * as list from './items';
import * as preview from './preview';

/**
 * The facts are spread last, so a test can override any field. By default a game runs from 2026 to
 * 2099 and is played inside the app.
 */
const item = (id: number, facts: object = {}) => ({
  id,
  title: `Game ${id}`,
  description: 'Play',
  cover_image_url: '/cover.png',
  path: 'root.gameInApp.home({"game":"quobaria"})',
  start_date: '2026-01-01T00:00:00Z',
  end_date: '2099-01-01T00:00:00Z',
  hide_on_ios: false,
  ...facts,
});

/** The module, in a country whose exchange has published these features. */
const where = (published_features: Record<string, boolean | string[]>, page: PageModule, isUserLoading = false) => ({
  ...page,
  features: [
    ...(page.features ?? []),
    {
      routines: {
        // The environment is set before the action is put, so whatever reacts to the action
        // already finds the country and features given here. The last line reports every NOT_FOUND
        // to sentAway.
        *publish() {
          setEnvConfig({ serverEnv: { current_country: 'ng', published_features } });
          yield* put(setUserLoading(isUserLoading));
          yield* takeEvery(NOT_FOUND, sentAway);
        },
      },
    },
  ],
});
const sentAway = jest.fn();

// Both games carry the same path from item, so the different moves at the end come from the id
// alone: 298 is the lucky draw, and the list sends its testers to a page in the app.
test('games lead to where they are played; the lucky draw has a page for those who test it', async () => {
  server.refuses('/api/v1/gamehub_items?country_code=ng', 'Closed for an hour.');
  const { moves, notices } = openPage(where({ gamehub: true, lucky_draw_mobile: ['linh'] }, list), {}, {});
  const retry = await screen.findByRole('button', { name: 'Try again' });
  expect(screen.getByText('Closed for an hour.')).toBeOnTheScreen();
  // The failure is told in the page itself, not in a notice as well.
  expect(notices).toEqual([]);
  server.answers('/api/v1/gamehub_items?country_code=ng', { gamehub_items: [item(3), item(298)] });
  fireEvent.press(retry);
  fireEvent.press(await screen.findByText('Game 3'), { nativeEvent: {} });
  fireEvent.press(screen.getByText('Game 298'), { nativeEvent: {} });
  expect(moves).toMatchObject([
    { type: 'root.gameInApp.home', payload: { game: 'quobaria' } },
    { type: 'root.spinWheel.home', payload: {} },
  ]);
});

test('a game that is over leads nowhere, also when it ends before its reader’s eyes', async () => {
  // The clock starts at midnight UTC, five minutes before the game ends, and has to be faked
  // before the page is opened.
  jest.useFakeTimers({ now: Date.parse('2026-05-01') });
  server.answers('/api/v1/gamehub_items?country_code=ng', {
    gamehub_items: [item(3, { end_date: '2026-05-01T00:05:00Z' })],
  });
  openPage(where({ gamehub: true }, list));
  expect(await screen.findByRole('link')).toHaveTextContent(/Game 3/);
  // 300,000 ms are those five minutes. An end equal to the present already counts as ended, so the
  // link is gone at exactly this moment.
  await act(() => jest.advanceTimersByTimeAsync(300_000));
  expect(screen.getByText('Over')).toBeOnTheScreen();
  expect(screen.queryByRole('link')).toBeNull();
  // Real timers come back for the tests that follow.
  jest.useRealTimers();
});

// The rewriting of 298 belongs to the list; the preview passes the path on as it came, even where
// the lucky draw is published.
test('a game that a friend shares keeps its own way', async () => {
  server.answers('/api/v1/gamehub_items/298', item(298));
  const { moves } = openPage(where({ gamehub: true, lucky_draw_mobile: true }, preview), { id: '298' });
  fireEvent.press(await screen.findByText('Game 298'), { nativeEvent: {} });
  expect(moves).toMatchObject([{ type: 'root.gameInApp.home' }]);
});

test('a link to a game that is gone says so, and offers no second try', async () => {
  // The status 404 makes the difference: it is told as missing, while other failures, like the one
  // in the first test, can be tried again.
  server.refuses('/api/v1/gamehub_items/9', 'Gone.', { status: 404 });
  openPage(where({ gamehub: true }, preview), { id: '9' });
  expect(await screen.findByText(/^We couldn't find this/)).toBeOnTheScreen();
  expect(screen.queryByText('Try again')).toBeNull();
});

test('where games are not published there is no such page; who may test them is waited for', async () => {
  server.answers('/api/v1/gamehub_items', { gamehub_items: [item(3)] });
  // The third argument says that the user is still loading. As only linh may see the games, the
  // page can't decide yet and must not send anybody away.
  const { store } = openPage(where({ gamehub: ['linh'] }, list, true));
  expect(sentAway).not.toHaveBeenCalled();
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  expect(await screen.findByText('Game 3')).toBeOnTheScreen();

  // Here no user is being loaded, so the guard decides at once and the single NOT_FOUND comes from
  // this second page.
  openPage(where({ gamehub: ['linh'] }, list));
  expect(sentAway).toHaveBeenCalledTimes(1);
});

// The present is passed in, so the rows don't depend on the day the test runs. The empty end in
// the third row means a game without an end.
test.each([
  ['2026-01-01', '2026-02-01', 'upcoming'],
  ['2025-01-01', '2026-02-01', 'ongoing'],
  ['2025-01-01', '', 'ongoing'],
  ['2025-01-01', '2025-06-01', 'ended'],
])('a game from %s to %s is %s at the end of 2025', (start, end, status) => {
  expect(statusOf(start, end, Date.parse('2025-12-31'))).toBe(status);
});

// Sites that speak two languages get vi for vn and en for any other country, such as za. The last
// two have no site: one is played in the app, the other is a name that every plain object inherits
// and that must not pass for a game.
test.each([
  ['price-guess', 'vn', 'https://price-guess.vantorix.com?lang=vi'],
  ['coin-quiz', 'za', 'https://coin-quiz.vantorix.com?lang=en'],
  ['coin-race', 'vn', 'https://coin-race.vantorix.com'],
  ['quobaria', 'vn', null],
  ['constructor', 'vn', null],
])('the site of %s in "%s" is %s', (game, country, address) => {
  expect(mappingGameRouter(game, country)).toBe(address);
});
