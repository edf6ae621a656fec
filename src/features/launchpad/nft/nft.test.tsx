/*
 * Runs the launchpad, project and guide pages through openPage against a fake server, and checks
 * what a user sees, which moves are made and which notices appear. A test sets the server's
 * answers first, then opens a page or dispatches an action, and waits for the screen or the store
 * to follow. Two modules are replaced for all tests: the platform's target, so that one run covers
 * phone and website, and sight, so that leaving and coming back can be played. Several tests use
 * real time, so their delays and waits belong together.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { Dimensions, type ScrollView, View } from 'react-native';
import { preAssignNewAccount } from '@/core/accounts/actions';
import { COIN_CURRENCY_CONFIG, setEnvConfig } from '@/core/env/globals';
import { locationChanged } from '@/core/location/actions';
import type { Action } from '@/core/store';
import { openPage } from '@/testing/openPage';
import { server } from '@/testing/server';
import { coinAccount } from '@/testing/wallet';
import { ScrollViewContext } from '@/ui/base/ScrollViewContext';
import { loadProject, loadProjects, pollProject, pollProjects } from './actions';
import GuidePage from './guide';
import { stepGroups } from './guide/steps';
import * as launchpad from './launchpad';
import { Guide } from './pieces/Guide';
import * as projectPage from './project';
import type { ServerProject } from './records';
import { selectProject } from './store/projectSlice';
import { selectProjects } from './store/projectsSlice';
import type { NftText } from './translator/keys';
import { translateNft } from './translator/useArtuvoTranslate';

// The copy keeps the real values but is an ordinary object, so that runOn can overwrite
// isNativeApp in it.
jest.mock('@/platform/target', () => ({ ...jest.requireActual('@/platform/target') }));
/**
 * Changes the shared mock in place. Components such as SupportPanel read the flag while rendering,
 * so call this before the page is opened.
 */
const runOn = (face: 'phone' | 'website') =>
  Object.assign(jest.requireMock('@/platform/target'), { isNativeApp: face === 'phone' });
// Without this the website's face would leak into the tests that come after.
afterEach(() => void runOn('phone'));

/**
 * The prefix "mock" is needed: Jest lifts jest.mock above the other statements and lets its
 * factory use outside variables only if they are named so.
 */
let mockIsInSight = true;
const mockSightListeners = new Set<() => void>();
jest.mock('@/platform/sight', () => ({
  isInSight: () => mockIsInSight,
  listenSight(handler: () => void) {
    mockSightListeners.add(handler);
    return () => mockSightListeners.delete(handler);
  },
}));
const look = (isInSight: boolean) =>
  act(() => {
    // The flag has to change before the listeners are told, since they may ask isInSight at once.
    mockIsInSight = isInSight;
    for (const tell of mockSightListeners) tell();
  });

const LIST = '/api/v1/artuvo/projects';

/**
 * The facts come last and win: project('3', { status: 'coming_soon' }) still costs 1.5 and has 10
 * pieces left.
 */
const project = (id: string, facts: Partial<ServerProject> = {}): ServerProject => ({
  ...{ id, nft_id: id, nft_name: `artuvotokenid${id}`, status: 'ongoing', price: '1.5', available_quantity: '10' },
  ...facts,
});

const place = (type: string, id?: string) =>
  locationChanged({ type, payload: id ? { id } : {}, pathname: `/${id}`, search: '', query: {} });

/** A project's page, opened at its address. */
function openProject(id: string) {
  // The page keeps its store features but draws nothing, so the tests that use this decide
  // themselves when a project is loaded.
  const page = openPage({ ...projectPage, default: () => null }, {});
  const { store } = page;
  const goTo = (other?: string) =>
    act(() => void store.dispatch(place(other ? 'root.artuvo.project' : 'root.landing', other)));
  goTo(id);
  return { ...page, goTo };
}

/**
 * Lets real time pass. It is needed where a test proves that something does not happen, as there
 * is no change to wait for.
 */
const settle = (ms = 20) => act(() => new Promise(resolve => setTimeout(resolve, ms)));

test('the promoted project stands first, and each shows how its sale stands and what one owns of it', async () => {
  // Project 2 comes second in the answer, so its place in the spotlight can't come from the
  // server's order.
  server.answers(LIST, {
    projects: [project('9'), project('2'), project('3', { status: 'coming_soon' }), project('4', { status: 'closed' })],
  });
  server.answers('/api/v1/users/coin_accounts', [coinAccount('artuvotokenid2', '1250'), coinAccount('usdt', '9')]);
  const { moves, store } = openPage(launchpad, {}, {});
  // The token has no decimals, so the balance of 1250 is expected as 1,250.
  COIN_CURRENCY_CONFIG.precision_digits = { artuvotokenid2: 0 };
  const spotlight = within(await screen.findByTestId('artuvo-spotlight'));
  expect(spotlight.getByText('Film: Ferry 41')).toBeOnTheScreen();
  expect(spotlight.getByText('Final Sale')).toBeOnTheScreen();
  expect(await spotlight.findByText('NFTs you own: 1,250')).toBeOnTheScreen();
  expect(spotlight.queryByText(/In your sell orders/)).toBeNull();
  // From another device they buy two more.
  const usdt = coinAccount('usdt', '6');
  // Two NFTs at 1.5 cost 3 USDT, so the balance falls from 9 to 6. Only the USDT account is put
  // into the store below; the new count of 1,252 has to be fetched, which useOwnNfts does when
  // that balance changes.
  server.answers('/api/v1/users/coin_accounts', [
    coinAccount('artuvotokenid2', '1252', { frozen_balance: '40' }),
    usdt,
  ]);
  act(() => void store.dispatch(preAssignNewAccount({ account: usdt })));
  expect(await spotlight.findByText('NFTs you own: 1,252')).toBeOnTheScreen();
  expect(spotlight.getByText('In your sell orders: 40.')).toBeOnTheScreen();

  const shown = (id: string) => within(screen.getByTestId(`artuvo-project-${id}`));
  expect(shown('3').getByText('Coming soon')).toBeOnTheScreen();
  expect(shown('3').queryByText(/you own/)).toBeNull();
  expect(shown('3').getByText(/^Price per NFT/)).toBeOnTheScreen();
  expect(shown('4').getByText('Sale ended')).toBeOnTheScreen();
  expect(shown('4').queryByText(/^Price per NFT/)).toBeNull();
  // The app has no texts for this one.
  expect(shown('9').getByText('ARTUVOTOKENID9')).toBeOnTheScreen();

  fireEvent.press(screen.getByLabelText('New here? Read the guide first'), { nativeEvent: {} });
  expect(moves).toEqual([{ type: 'root.artuvo.liveSupports' }]);
});

test('a project goes on sale at its time without being asked after', async () => {
  // The timestamp is in seconds, so the sale starts 0.7 seconds from now.
  const release_date_timestamp = Date.now() / 1000 + 0.7;
  server.answers(LIST, { projects: [project('3', { status: 'coming_soon', release_date_timestamp })] });
  openPage(launchpad);
  expect(await screen.findByRole('timer')).toBeOnTheScreen();
  expect(await screen.findByText('On sale', {}, { timeout: 3500 })).toBeOnTheScreen();
  // The server would still say coming_soon, and it was asked only once: the change to "On sale"
  // has to come from the clock.
  expect(server.requests.filter(({ path }) => path === LIST)).toHaveLength(1);
});

test('a list that could not be loaded anew is gone and can be asked for again', async () => {
  server.answers(LIST, { projects: [project('2')] });
  const { store } = openPage(launchpad);
  await screen.findByTestId('artuvo-spotlight');
  server.refuses(LIST, 'Closed for an hour.');
  act(() => void store.dispatch(loadProjects()));
  // A failed load empties the list and doesn't leave old projects standing.
  await waitFor(() => expect(selectProjects(store.getState())).toEqual([]));
  server.answers(LIST, { projects: [project('2')] });
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByTestId('artuvo-spotlight')).toBeOnTheScreen();

  // It also comes by itself, and then nothing speaks of the failure any more.
  server.refuses(LIST, 'Closed for an hour.');
  act(() => void store.dispatch(loadProjects()));
  await screen.findByRole('button', { name: 'Try again' });
  server.answers(LIST, { projects: [project('2')] });
  // A poll that succeeds has to clear the failure left by the load before it, or the button would
  // stay beside the fresh list.
  act(() => void store.dispatch(pollProjects()));
  await screen.findByTestId('artuvo-spotlight');
  expect(screen.queryByRole('button', { name: 'Try again' })).toBeNull();
});

test('whoever comes back from another tab or app sees how things stand now', async () => {
  server.answers(LIST, { projects: [project('2')] });
  openPage(launchpad);
  await screen.findByText('On sale');
  server.answers(LIST, { projects: [project('2', { status: 'sold_out' })] });
  // Sight starts as true, so it has to be lost before look(true) counts as a return. The pair also
  // leaves it true for the next test.
  look(false);
  look(true);
  expect(await screen.findByText('Sold out')).toBeOnTheScreen();
});

test('a project that is pulled down stays on the screen, and says when it could not be asked after', async () => {
  server.answers(`${LIST}/2`, project('2'));
  const { store, moves, notices } = openPage(projectPage);
  act(() => void store.dispatch(place('root.artuvo.project', '2')));
  const form = await screen.findByTestId('bid-form');
  server.refuses(`${LIST}/2`, 'Closed for an hour.');
  act(() => void store.dispatch(projectPage.refresh?.({ params: { id: '2' } }, 'PROJECT') as Action));
  await waitFor(() => expect(notices).toEqual(['Closed for an hour.']));
  // The very same element, not just an equal one, so the form was never taken down while the
  // project was being refreshed.
  expect(screen.getByTestId('bid-form')).toBe(form);
  // A failed refresh leaves the user where they are, unlike a refused loadProject, which leads
  // back to the list.
  expect(moves).toEqual([]);
});

test('a late answer for one project does not reach the page of another, nor pull anybody off it', async () => {
  const { store, goTo, moves } = openProject('2');
  server.answers(`${LIST}/2`, project('2'), { delay: 60 });
  server.answers(`${LIST}/4`, project('4'));
  act(() => void store.dispatch(loadProject()));
  // The answer takes 60 ms, so after 80 project 2 is in the store.
  await settle(80);
  // This poll for project 2 is still under way when the page moves to 4, whose own answer has no
  // delay. The late one lands within the next 100 ms and must not replace it.
  act(() => void store.dispatch(pollProject()));
  goTo('4');
  act(() => void store.dispatch(loadProject()));
  await settle(100);
  expect(selectProject(store.getState()).id).toBe('4');

  server.answers(`${LIST}/4`, { message: 'Gone' }, { status: 422, delay: 40 });
  act(() => void store.dispatch(loadProject()));
  // The user leaves before the refusal arrives after 40 ms, so it must no longer send them to the
  // list.
  goTo();
  await settle(80);
  expect(moves).toEqual([]);
});

test('a project that the exchange refuses leads back to the list', async () => {
  const { store, moves, notices } = openProject('7');
  server.refuses(`${LIST}/7`, 'There is no such project.');
  act(() => void store.dispatch(loadProject()));
  await waitFor(() => expect(moves).toMatchObject([{ type: 'root.artuvo.projects', payload: { redirect: true } }]));
  expect(notices).toEqual(['There is no such project.']);
});

// The timestamp is noon UTC on 1 January 2030, so the day is the same in time zones from UTC-12 to
// UTC+11. The pattern checks the start of the text only and leaves the hour open.
test.each([
  ['the day of the sale', '3', { release_date_timestamp: 1_893_499_200 }, /^Start of the sale: 2030\/01\/01/, true],
  ['none yet', '1', {}, 'Start of the sale: TBA', false],
])('before the sale a page tells %s', async (_, id, facts, words, hasVideo) => {
  setEnvConfig({ serverEnv: { locale: 'en' } });
  server.answers(`${LIST}/${id}`, project(id, { status: 'coming_soon', ...facts }));
  const { store } = openPage(projectPage);
  act(() => void store.dispatch(place('root.artuvo.project', id)));
  const box = within(await screen.findByTestId('project-coming-soon'));
  expect(box.getByText(words)).toBeOnTheScreen();
  expect(box.queryByRole('button', { name: 'Demo Video' }) !== null).toBe(hasVideo);
  expect(screen.queryByTestId('bid-form')).toBeNull();
  expect(screen.queryByTestId('nft-balance')).toBeNull();
});

test('whoever waits on the page can buy as soon as the sale begins, also when the exchange is a moment late', async () => {
  // Rounding up and adding one gives a whole second that lies between one and two seconds ahead.
  const release_date_timestamp = Math.ceil(Date.now() / 1000) + 1;
  const soon = project('3', { status: 'coming_soon', release_date_timestamp, available_quantity: '500' });
  server.answers(`${LIST}/3`, soon);
  const { store } = openPage(projectPage);
  act(() => void store.dispatch(place('root.artuvo.project', '3')));
  const box = within(await screen.findByTestId('project-coming-soon'));
  expect(box.getByText('1.50 USDT')).toBeOnTheScreen();
  expect(box.getByText('500')).toBeOnTheScreen();
  expect(box.getByRole('timer')).toHaveTextContent(/^00:0\d$/);
  // After 2.5 seconds the start has passed by at least half a second, while the server still says
  // coming_soon. The page has to ask again by itself to find the new status and offer the button.
  await settle(2500);
  server.answers(`${LIST}/3`, { ...soon, status: 'ongoing' });
  expect(await screen.findByRole('button', { name: 'Buy' }, { timeout: 2000 })).toBeEnabled();
});

// Each row gives the face, the moves expected inside the app and the number of support panels.
test.each([
  ['phone', [{ type: 'root.artuvo.liveSupports' }], 0],
  // There the browser opens it in a window of its own.
  ['website', [], 1],
] as const)(
  'on the %s the guide opens where nothing is lost, and support is where it is looked for',
  (face, led, panels) => {
    runOn(face);
    const { moves } = openPage({ default: () => <Guide title="artuvo_investment_guide" /> });
    fireEvent.press(screen.getByText('Read the guide'), { nativeEvent: {} });
    expect(moves).toEqual(led);
    expect(screen.queryAllByTestId('artuvo-support')).toHaveLength(panels);
  },
);

test.each([
  ['VND', true],
  ['INR', false],
])('the guide has a way to USDT for whoever pays in %s', (current_currency, hasWallet) => {
  // The list has 'vnd' and the currency is 'VND', so the comparison must not depend on case. The
  // settings have to be in place before stepGroups is called.
  setEnvConfig({ serverEnv: { fiat_wallet_currencies: ['vnd'], current_currency } });
  const steps = stepGroups().flatMap(group => group.steps);
  expect(steps.includes('artuvo_fiat_deposit_step_1')).toBe(hasWallet);
  expect(steps.includes('artuvo_buy_usdt_from_people_step_1')).toBe(!hasWallet);
});

test('on a tablet the table of contents leads to each part of the guide', () => {
  // The table of contents needs a wide screen, so the window is said to be 1024 wide.
  const get = jest.spyOn(Dimensions, 'get').mockReturnValue({ width: 1024, height: 800, scale: 1, fontScale: 1 });
  // Stands for the scrolled content. The fake measureLayout answers for this object alone, so
  // passing the number 7 would lead to no scroll; the 640 it tells is the y expected below.
  const content = {};
  const scrollTo = jest.fn();
  const scroller = { getInnerViewRef: () => content, getInnerViewNode: () => 7, scrollTo } as unknown as ScrollView;
  // A phone measures against an element only, never against its number.
  const measure = jest
    .spyOn(View.prototype, 'measureLayout')
    .mockImplementation((around, tell) => void (around === content && tell(0, 640, 600, 900)));
  openPage({
    default: () => (
      <ScrollViewContext value={{ current: scroller }}>
        <GuidePage />
      </ScrollViewContext>
    ),
  });
  fireEvent.press(within(screen.getByTestId('artuvo-contents')).getByText('Questions and answers'), {
    nativeEvent: {},
  });
  expect(scrollTo).toHaveBeenCalledWith(expect.objectContaining({ y: 640 }));
  // Both spies sit on objects shared by the whole file, so they are taken off again.
  measure.mockRestore();
  get.mockRestore();
});

test('texts of projects are found by their keys, and filled in', () => {
  const key = 'project.order-book.status-filled';
  // The count given with the call wins over the one that came with the key: 2, not 1.
  expect(translateNft({ key, parameters: { count: 1 } }, { count: 2 })).toBe('Past (2)');
  expect(translateNft('')).toBe('');
  // Neither a text nor an object with a key, so the result is empty and nothing is thrown.
  expect(translateNft(7 as never)).toBe('');
  // An unknown key comes back as it is.
  expect(translateNft('projects.no-such-key' as NftText)).toBe('projects.no-such-key');
});
