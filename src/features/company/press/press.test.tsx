import { act, fireEvent, screen } from '@testing-library/react-native';
import { takeEvery } from 'typed-redux-saga';
import { rootSlice, updateServerEnvAction } from '@/core/env';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import PressPage, { features } from '.';
import { VantorixInMediaContainer } from './in-media';
import type { PressRecord } from './records';

// Only the two flags are replaced; the rest of the module stays real.
jest.mock('@/platform/target', () => ({
  ...jest.requireActual('@/platform/target'),
  isNativeApp: false,
  isWeb: true,
}));
/**
 * Changes the mocked module in place. That works because the components read the flags while they
 * render, so it has to be called before the page is opened.
 */
const runOn = (face: 'phone' | 'website') =>
  Object.assign(jest.requireMock('@/platform/target'), { isNativeApp: face === 'phone', isWeb: face === 'website' });
// The mocked module is shared by all tests, so a test that ran as a phone must not leave its flags
// to the next.
beforeEach(() => runOn('website'));

const PATH = '/api/v1/presses/details';
const article = (id: number, more: Partial<PressRecord> = {}): PressRecord => ({
  id,
  link: `https://news.test/${id}`,
  title: `Article ${id}`,
  summary: '',
  published_date: '',
  ...more,
});

/**
 * Renders page and entry in one app and returns the list of places asked for. The list is filled
 * later, as presses happen, so it is to be read after them.
 */
function open(isNewer: boolean) {
  setEnvConfig({ serverEnv: { current_country: 'vn', locale: 'en' } });
  const moves: string[] = [];
  function* watchMoves() {
    yield* takeEvery(stateGo, ({ payload }) => void moves.push(payload.type));
  }
  // The root and location slices are not among the press features and are added here, with a
  // routine that notes the type of each move.
  const world = { slices: [rootSlice, locationSlice], routines: { watchMoves } };
  const { store } = renderApp(
    <>
      <PressPage />
      <VantorixInMediaContainer />
    </>,
    world,
    ...features,
  );
  // Sent after the first render, so the page also has to follow a setting that changes while it is
  // open.
  act(() => void store.dispatch(updateServerEnvAction({ about_us_v2_enabled: isNewer })));
  return moves;
}

test.each([
  ['older', false, 'press-article', 'March 5, 2021'],
  ['newer', true, 'press-card', 'March 05, 2021'],
] as const)('the %s page shows each article once, with its date if it has one', async (_, isNewer, row, date) => {
  // Three articles make the pairs [1, 2] and [3] on the older page, so the count of three also
  // shows that a lone last one is not lost. Two have an empty date, which must not turn into
  // "Invalid Date".
  server.answers(PATH, [article(1, { published_date: '2021-03-05' }), article(2), article(3)]);
  open(isNewer);
  expect(await screen.findByText(date)).toBeOnTheScreen();
  expect(screen.getAllByTestId(row)).toHaveLength(3);
  expect(screen.queryByText(/Invalid/)).toBeNull();
});

test('articles that did not come can be asked for again', async () => {
  server.refuses(PATH, 'The newsstand is closed.');
  open(true);
  expect(await screen.findByText('The newsstand is closed.')).toBeOnTheScreen();
  // A failure must not pass for an empty list.
  expect(screen.queryByText(/No articles yet/)).toBeNull();
  // The server's answer is changed before the press, so the second request succeeds.
  server.answers(PATH, [article(7)]);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Article 7')).toBeOnTheScreen();
});

test('phones are led to the press only where they have a page for it', async () => {
  runOn('phone');
  server.answers(PATH, [article(1)]);
  open(false);
  expect(screen.queryByTestId('press-explore-more-btn')).toBeNull();
  // A second match would be the heading of the entry, which must be missing here.
  expect(screen.getAllByText('Vantorix in the news')).toHaveLength(1); // the page's own title
  // The first app has to go before the next is opened, or its elements would be found as well.
  screen.unmount();

  const moves = open(true);
  expect(await screen.findByText('Article 1')).toBeOnTheScreen();
  fireEvent.press(screen.getByTestId('press-explore-more-btn'));
  expect(moves).toEqual(['root.press']);
});

test('the way to the other pages about the company marks the one that is open', async () => {
  server.answers(PATH, []);
  open(false);
  const marked = ['about', 'careers', 'escrowService', 'press'].map(
    id => screen.getByTestId(`about-subnav-${id}`).props['aria-current'],
  );
  // The list follows the order of the ids above, so only the last, press, is marked.
  expect(marked).toEqual([undefined, undefined, undefined, 'page']);
  expect(await screen.findByText(/No articles yet/)).toBeOnTheScreen();
});
