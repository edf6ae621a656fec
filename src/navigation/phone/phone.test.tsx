/*
 * Runs the phone app's root component against a store and checks where moves between pages end.
 * The tests dispatch actions or press what is on the screen, then look at the visible text, the
 * current route or the location in the store. Navigation passes through sagas and page code that
 * loads later, so most steps wait for their result before the next one starts; a move sent too
 * early could replace the one before it. Example pages stand in for the real ones, and a test that
 * needs another page offers it before it starts the app.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { useContext, useEffect } from 'react';
import { DeviceEventEmitter, Text } from 'react-native';
import { initialWindowMetrics } from 'react-native-safe-area-context';
import { takeEvery } from 'redux-saga/effects';
import { NavigationActions, pullToRefresh, reloadScreenSuccess } from '@/core/app-state/actions';
import { appStateFeature } from '@/core/app-state/feature';
import { pageTitleSlice, rootSlice, setTranslated, updateServerEnvAction } from '@/core/env';
import { SERVER_ENV, setEnvConfig } from '@/core/env/globals';
import { flashMessagesSlice, selectFlashMessages } from '@/core/flash';
import { selectLocation } from '@/core/location';
import { NOT_FOUND, stateGo } from '@/core/location/actions';
import type { PageProps } from '@/core/location/records';
import { goToAfterLoginState, requestUnauthorizedError, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { getState } from '@/core/store';
import { renderApp } from '@/testing/renderApp';
import { ASK_FIRST, userLogout } from '../deep-link/actions';
import { examplePages, page } from '../examplePages';
import { FocusedContext } from '../location/FocusedContext';
import { makeRouteAction } from '../router/makeRouteAction';
import { offerPages } from '../router/pageList';
import { getRoutesMap } from '../routes';
import { phoneFeature } from './feature';
import { PhoneRoot } from './PhoneRoot';
import { AppNavigatorRef } from './refs';
import { screenMapper } from './screenMapper';

// The settings and the offered pages are kept outside the store, and some tests below change them,
// so both are set again before each test.
beforeEach(() => {
  setEnvConfig({
    serverEnv: { current_country: 'vn', coin_currency: 'btc', country_names: { vn: 'Vietnam' } },
    coinCurrencyConfig: { coin_currencies: ['btc'], p2p_coins: ['btc'], coin_names: {}, not_coin_modes: ['home'] },
  });
  offerPages(examplePages);
});

/**
 * Gives back the store, so that a test can send moves without a button for them.
 */
const start = () =>
  renderApp(<PhoneRoot />, appStateFeature, sessionFeature, phoneFeature, {
    slices: [flashMessagesSlice, pageTitleSlice, rootSlice],
  }).store;
/**
 * Goes the whole way through `handleStateGo`, with redirects and access checks, unlike a bare
 * `navigate`.
 */
const offer = (id: number) => stateGo({ type: 'root.offerDetails', payload: { id, canonical: 'x' } });

test('the app opens on its home page, and pages lie on top of each other', async () => {
  const store = start();
  expect(await screen.findByText('The home page')).toBeOnTheScreen();

  act(() => void store.dispatch(offer(12)));
  expect(await screen.findByText('Offer 12')).toBeOnTheScreen();
  act(() => void store.dispatch(offer(13)));
  expect(await screen.findByText('Offer 13')).toBeOnTheScreen();

  // `handleGoBack` moves the navigator alone. The location in the store follows on its own, which
  // is why it is waited for separately at the end.
  act(() => void store.dispatch(NavigationActions.goBack()));
  await waitFor(() => expect(screen.queryByText('Offer 13')).not.toBeOnTheScreen());
  expect(screen.getByText('Offer 12')).toBeOnTheScreen();
  // The app knows that it is back there.
  await waitFor(() => expect(selectLocation(store.getState()).payload.id).toBe(12));
});

test('what stands at the lower edge rises above the keyboard, and the tabs give way to it', async () => {
  start();
  await screen.findByText('The home page');
  const app = screen.getByTestId('above-keyboard');
  // No native layout happens in a test, so the app's size is given by hand: 844 high with the
  // keyboard's upper edge at 508 leaves 844 - 508 = 336 to be kept free below.
  fireEvent(app, 'layout', { persist: () => {}, nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 844 } } });
  act(() => void DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 508, height: 336 } }));
  await waitFor(() => expect(app).toHaveStyle({ paddingBottom: 336 }));
  // The `queryAll` form gives an empty list where `getAll` would throw.
  expect(screen.queryAllByRole('tab')).toEqual([]);
  expect(screen.getByTestId('root.landing')).toHaveStyle({ marginBottom: 0 });
  act(() => void DeviceEventEmitter.emit('keyboardDidHide', null));
  expect(await screen.findAllByRole('tab')).not.toEqual([]);
});

test("the menu above the tabs lies over the screen, and its tabs still stand above Android's own buttons", async () => {
  const phone = initialWindowMetrics?.insets ?? { bottom: 0 };
  // The insets object is shared by whoever reads the metrics, so it is changed in place before the
  // app starts, and set to 0 again at the end for the tests that follow.
  phone.bottom = 48;
  offerPages({ ...examplePages, 'root.dashboard.escrow.trades': page(() => <Text>My open trades</Text>) });
  start();
  fireEvent.press(await screen.findByTestId('tab-bar-more'));
  expect(await screen.findByTestId('tab-bar-layer')).toHaveStyle({ marginBottom: 48 });
  phone.bottom = 0;
});

test('a page that is in front again asks from its own address', async () => {
  const asked: unknown[] = [];
  function Offer({ match }: PageProps) {
    const isInFront = useContext(FocusedContext);
    // Notes the page's own id beside the id in the store each time the page comes to the front.
    // Page 12 stays mounted below page 13, so it is the change of focus that runs its effect
    // again.
    useEffect(() => {
      if (isInFront) asked.push([match.params.id, selectLocation(getState()).payload.id]);
    }, [isInFront, match]);
    return <Text>{`Offer ${match.params.id}`}</Text>;
  }
  offerPages({ ...examplePages, 'root.offerDetails': page(Offer) });
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(offer(12)));
  await screen.findByText('Offer 12');
  act(() => void store.dispatch(offer(13)));
  await screen.findByText('Offer 13');
  act(() => void store.dispatch(NavigationActions.goBack()));
  await waitFor(() => expect(asked).toHaveLength(3));
  // The expected pairs are [12, 12], [13, 13], [12, 12]. If the page came to the front before the
  // store knew of the step back, the last one would be [12, 13].
  expect(asked).toEqual([12, 13, 12].map(id => [id, id]));
});

test('a page takes its title along when it leaves', async () => {
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(offer(12)));
  await screen.findByText('Offer 12');
  act(() => void store.dispatch(offer(13)));
  await screen.findByText('Offer 13');
  // The title is set while offer 13 is in front, so it has to vanish with that page and not stay
  // above offer 12.
  act(() => void setTranslated('Buy Bitcoin'));
  expect(await screen.findByText('Buy Bitcoin')).toBeOnTheScreen();
  act(() => void store.dispatch(NavigationActions.goBack()));
  await waitFor(() => expect(selectLocation(store.getState()).payload.id).toBe(12));
  await waitFor(() => expect(screen.queryByText('Buy Bitcoin')).not.toBeOnTheScreen());
});

test('open trades are one press away from every page that does not show them itself', async () => {
  offerPages({ ...examplePages, 'root.dashboard.escrow.trades': page(() => <Text>My open trades</Text>) });
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh', active_trades_count: 2 })));
  // Once this button is there, the header has drawn the signed-in user. Only then does the absence
  // of the trades button mean anything.
  await screen.findByTestId('top-notification-button');
  expect(screen.queryByTestId('top-trades-button')).toBeNull();

  act(() => void store.dispatch(offer(12)));
  await screen.findByText('Offer 12');
  fireEvent.press(screen.getByRole('button', { name: 'Trades: 2' }));
  expect(await screen.findByText('My open trades')).toBeOnTheScreen();
});

test('nobody goes back to a page that gave way to another', async () => {
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(offer(12)));
  await screen.findByText('Offer 12');
  act(() => void store.dispatch(offer(13)));
  await screen.findByText('Offer 13');
  // With `redirect` in the payload, `handleNavigate` calls `leavePage` first: home, 12, 13 becomes
  // home, 12, and then 14 is put on top. One step back therefore leads to 12.
  act(
    () =>
      void store.dispatch(stateGo({ type: 'root.offerDetails', payload: { id: 14, canonical: 'x', redirect: true } })),
  );
  await screen.findByText('Offer 14');

  act(() => void store.dispatch(NavigationActions.goBack()));
  expect(await screen.findByText('Offer 12')).toBeOnTheScreen();
  expect(screen.queryByText('Offer 13')).toBeNull();
});

test('who goes to the beginning of an area from a page of it finds nothing but the way home behind it', async () => {
  const pages = {
    'root.mlm': page(() => <Text>All courses</Text>),
    'root.mlmTrainingCourseDetail': page(() => <Text>One course</Text>),
  };
  offerPages({ ...examplePages, ...pages });
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(stateGo({ type: 'root.mlmTrainingCourseDetail', payload: { id: 16 } })));
  await screen.findByText('One course');
  // `handleReset` can leave just the target screen's own routes in a stack. If the course still
  // lay below the list, the step back would show it.
  act(() => void store.dispatch(stateGo({ type: 'root.mlm', payload: { group: 'learn-and-earn' } })));
  await screen.findByText('All courses');
  act(() => void store.dispatch(NavigationActions.goBack()));
  await waitFor(() => expect(screen.queryByText('All courses')).toBeNull());
  expect(screen.queryByText('One course')).toBeNull();
});

test('a private page opens after the login that it asked for', async () => {
  const store = start();
  await screen.findByText('The home page');
  // Nobody is signed in, so `checkUserAuthorize` stores the type, payload and query of this visit
  // before it opens the login. The text "News, page 2" proves that the query survived the login as
  // well.
  act(() => void store.dispatch(stateGo({ type: 'root.notifications', query: { page: 2 } })));
  expect(await screen.findByText('other_login_first')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Let me in'));
  expect(await screen.findByText('News, page 2')).toBeOnTheScreen();
  // `closeLogin` has to take the form away; the page must not merely be opened with the login
  // still in the stack.
  await waitFor(() => expect(screen.queryByText('Let me in')).not.toBeOnTheScreen());
});

test('where a session ends, one line above the form says so', async () => {
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'linh' })));
  act(() => void store.dispatch(stateGo({ type: 'root.notifications' })));
  await screen.findByText(/^News/);
  act(() => void store.dispatch(requestUnauthorizedError()));
  expect(await screen.findByText('session_ended')).toBeOnTheScreen();
  // The form shows the line itself, so the same news must not come a second time as a flash
  // message.
  expect(selectFlashMessages(store.getState())).toEqual([]);
});

test('a link that was meant for somebody whose session is over is nothing for who signs in next', async () => {
  const store = start();
  act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'linh' })));
  await screen.findByText('The home page');
  // While user 1 is still known, `noteOwner` keeps that id in `endedFor`. The visit below is then
  // stored with `leftBy: 1`, and since user 2 is the next to sign in, it must lead to the home
  // page and not to the notifications.
  await act(async () => void store.dispatch(requestUnauthorizedError()));
  act(() => void store.dispatch(stateGo({ type: 'root.notifications' })));
  await screen.findByText('other_login_first');
  act(() => void store.dispatch(setCurrentUser({ id: 2, username: 'chidi' })));
  act(() => void store.dispatch(goToAfterLoginState()));
  expect(await screen.findByText('The home page')).toBeOnTheScreen();
  await waitFor(() => expect(selectLocation(store.getState()).type).toBe('root.landing'));
});

test('logging out needs no page, whose code may be out of reach; whoever followed a link is asked on one', async () => {
  // Wrapped in a mock to tell whether the page's code was asked for at all.
  const fetchPage = jest.fn(page(() => <Text>Log out?</Text>));
  offerPages({ ...examplePages, 'root.logout': fetchPage });
  const store = start();
  await screen.findByText('The home page');
  const dispatched = jest.fn();
  // The watcher has to run before the first move, because `takeEvery` doesn't see actions that
  // went by earlier.
  void store.addFeature({
    routines: {
      *logout() {
        yield takeEvery(userLogout.type, dispatched);
      },
    },
  });
  act(() => void store.dispatch(stateGo({ type: 'root.logout', query: ASK_FIRST })));
  expect(await screen.findByText('Log out?')).toBeOnTheScreen();
  expect(dispatched).not.toHaveBeenCalled();
  // The first visit did fetch the page; its calls must not count for the second.
  fetchPage.mockClear();
  // Without `ASK_FIRST`, `handleRouteAction` puts `userLogout` and returns before it looks for a
  // screen.
  act(() => void store.dispatch(stateGo({ type: 'root.logout' })));
  await waitFor(() => expect(dispatched).toHaveBeenCalledTimes(1));
  expect(fetchPage).not.toHaveBeenCalled();
});

test('who leaves the login without logging in does not end on the private page', async () => {
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(stateGo({ type: 'root.notifications' })));
  await screen.findByText('Let me in');
  // The move to the private page is put before `checkUserAuthorize` sends the visitor to the
  // login, so one step back from the form must not uncover that page.
  act(() => void store.dispatch(NavigationActions.goBack()));
  await waitFor(() => expect(AppNavigatorRef.getCurrentRoute()?.name).toBe('HOME_SCREEN'));
});

test('an address that no page has opens the start, and says why', async () => {
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(offer(12)));
  await screen.findByText('Offer 12');
  // `goToLandingPage` caches the message before it moves, and `processFlash` runs on the way to
  // the start. Beginning at offer 12 makes the arrival at the home screen a real move.
  act(() => void store.dispatch(stateGo({ type: NOT_FOUND })));
  expect(await screen.findByText("This page doesn't exist")).toBeOnTheScreen();
  expect(AppNavigatorRef.getCurrentRoute()?.name).toBe('HOME_SCREEN');
});

test('during maintenance every move ends at the closed door, and no step back leads past it', async () => {
  const store = start();
  await screen.findByText('The home page');
  // Switched on only after the home page is open, so there is something to go back to.
  // `handleAfterNavigating` then sends the move on to the maintenance page, and `handleNavigate`
  // resets the root to that single route, which makes `canGoBack` false.
  setEnvConfig({ serverEnv: { ...SERVER_ENV, maintenance_mode: true } });
  act(() => void store.dispatch(offer(12)));
  expect(await screen.findByText('Closed')).toBeOnTheScreen();
  expect(AppNavigatorRef.canGoBack()).toBe(false);
  expect(screen.queryByTestId('nav-bar-back')).toBeNull();
});

test('a link from a page of the login area leads to the tab that it names', async () => {
  offerPages({ ...examplePages, 'root.dashboard.wallets': page(() => <Text>My coins</Text>) });
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'linh' })));
  act(() => void store.dispatch(stateGo({ type: 'root.policy', payload: { page: 'terms' } })));
  await waitFor(() => expect(AppNavigatorRef.getCurrentRoute()?.name).not.toBe('HOME_SCREEN'));
  // Closing the login area would only uncover the tab below it. `handleNavigate` may stop there
  // for `root.landing`, but here it has to go on to the wallets.
  act(() => void store.dispatch(stateGo({ type: 'root.dashboard.wallets' })));
  expect(await screen.findByText('My coins')).toBeOnTheScreen();
});

test('whoever chooses another market sees it on the page that is open', async () => {
  const Market = ({ location }: PageProps) => <Text>{`Market of ${location.payload.country}`}</Text>;
  offerPages({ ...examplePages, 'landing.market': page(Market) });
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(stateGo({ type: 'root.landing', payload: { mode: 'btc' } })));
  await screen.findByText('Market of vn');
  // No move is made here: the open page must get a new location from the changed country alone.
  act(() => void store.dispatch(updateServerEnvAction({ ...SERVER_ENV, current_country: 'ng' })));
  expect(await screen.findByText('Market of ng')).toBeOnTheScreen();
});

test('a page that is pulled down asks for its data once, until it has come', async () => {
  const asked = jest.fn();
  // `handleReloadAction` puts whatever this returns. Nothing answers `ASK_AGAIN`, so the screen
  // goes on loading until the test reports success itself.
  const refresh = (_: unknown, screenName: string) => {
    asked(screenName);
    return { type: 'ASK_AGAIN', payload: screenName };
  };
  offerPages({ 'landing.home': page(() => <Text>Prices</Text>, { refresh }) });
  const store = start();
  await screen.findByText('Prices');
  // No `routerID` is given, so the page to refresh is found through the route in front.
  const pull = () => act(() => void store.dispatch(pullToRefresh({ name: 'HOME_SCREEN', params: { mode: 'home' } })));

  pull();
  // The screen is still loading from the first pull, so `ask` returns at once and the count stays
  // at 1. After the success below, the next pull counts again and makes it 2.
  pull();
  expect(asked).toHaveBeenCalledTimes(1);
  act(() => void store.dispatch(reloadScreenSuccess('HOME_SCREEN')));
  pull();
  expect(asked).toHaveBeenCalledTimes(2);
  // Ends the race in `handleReloadAction`, which would otherwise wait out its 20 seconds.
  act(() => void store.dispatch(reloadScreenSuccess('HOME_SCREEN')));
});

test('a page of the P2P area has the bar of that area', async () => {
  const store = start();
  await screen.findByText('The home page');
  act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'linh' })));
  act(() => void store.dispatch(stateGo({ type: 'root.notifications', payload: { group: 'p2p' } })));
  await screen.findByText(/^News/);
  // This entry belongs to the P2P bar, so pressing it shows both that the bar is there and that it
  // leads to the area's own landing screen.
  fireEvent.press(screen.getByText('Market'));
  await waitFor(() => expect(AppNavigatorRef.getCurrentRoute()?.name).toBe('P2P_LANDING_SCREEN'));
});

test('every state has a screen that exists', async () => {
  const store = start();
  act(() => void store.dispatch(setCurrentUser({ id: 1, username: 'linh' })));
  await screen.findByText('The home page');
  const actions = Object.keys(getRoutesMap()).map(type => makeRouteAction({ type, currentParams: { mode: 'home' } }));
  // Several states can share a screen. The map keeps one place for each pair of navigator and
  // screen, the last one found, so no screen is opened twice.
  const places = new Map(actions.map(screenMapper).map(place => [place.navigatorName + place.screenName, place]));
  const missed: string[] = [];
  for (const { navigateScreen, screenName, payloadParams } of places.values()) {
    const target = { screen: screenName, params: payloadParams };
    // Sent straight to the navigator, past redirects and access checks, because only the names are
    // tested here. The asynchronous `act` gives the screen time to settle before the route is
    // read.
    await act(async () => void store.dispatch(NavigationActions.navigate(navigateScreen, target)));
    // Collected instead of failing at once, so that one run names all the screens that were
    // missed.
    if (AppNavigatorRef.getCurrentRoute()?.name !== screenName) missed.push(`${navigateScreen} ${screenName}`);
  }
  expect(missed).toEqual([]);
}, 90_000); // on a fresh machine it compiles the code of every page
