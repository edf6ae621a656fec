/*
 * Drives the app-wide watcher in a real store and looks at the actions that come out of it.
 * openApp builds the store, requests a first app state and returns helpers: a test puts its
 * actions one by one, then asks which moves were made and which types were seen. Analytics and
 * openURL are mocked, and the address reader is replaced, so that a page is recognised by its
 * address alone.
 */
import { sendEventLog } from '@/core/analytics';
import { NativeAppActions, ScreenRefreshActions } from '@/core/app-state/actions';
import { appStateFeature } from '@/core/app-state/feature';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { stateGo } from '@/core/location/actions';
import { setUserLoading } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { type Action, assignStore, createAppStore } from '@/core/store';
import { setAddressReader } from '@/navigation/deep-link';
import { ASK_FIRST, loginToken, userLogout } from '@/navigation/deep-link/actions';
import { openURL } from '@/platform/openURL';
import { watchNativeApp } from './routine';

jest.mock('@/core/analytics/sendEventLog', () => ({ sendEventLog: jest.fn() }));
jest.mock('@/platform/openURL', () => ({ openURL: jest.fn(async () => true) }));

const { changeNativeAppState, openAppFromNotification, openDeepLink, openLinkInApp, renderCountryAndLocale } =
  NativeAppActions;
/**
 * Lets promise callbacks that are already due run first, so that waiting sagas can go on before
 * the test looks.
 */
const flush = () => new Promise(setImmediate);

/** The actions that an open app puts, and the way to put more. */
async function openApp(state = 'active') {
  const seen: Action[] = [];
  const { appStore } = createAppStore({
    features: [
      { slices: [...(appStateFeature.slices ?? []), ...(sessionFeature.slices ?? []), locationSlice] },
      { routines: { watchNativeApp } },
    ],
    report: bug => {
      throw bug;
    },
    middlewares: [
      () => next => action => {
        // What the sagas put comes through here just like what the test dispatches.
        seen.push(action as Action);
        return next(action);
      },
    ],
  });
  assignStore(appStore);
  // deferDeeplink takes no link until a change to 'active' has succeeded: the default start opens
  // this gate, a start in 'background' keeps it shut.
  appStore.dispatch(changeNativeAppState.request(state));
  await flush();
  return {
    async put(...actions: Action[]) {
      for (const action of actions) {
        appStore.dispatch(action);
        await flush();
      }
    },
    moves: () => seen.filter(({ type }) => type === stateGo.type).map(({ payload }) => payload),
    has: (type: string) => seen.some(action => action.type === type),
    payloadOf: (type: string) => seen.find(action => action.type === type)?.payload,
  };
}

beforeEach(() => {
  // A later test reads the first recorded call, so the calls of earlier tests must be gone.
  jest.mocked(openURL).mockClear();
  setEnvConfig({
    serverEnv: { current_country: 'vn', country_names: { vn: 'Vietnam' } },
    coinCurrencyConfig: {
      coin_currencies: ['btc'],
      coin_names: {},
      not_coin_modes: ['home'],
      domain: 'https://own.test',
    },
  });
  setAddressReader(address => ({ type: 'page', payload: { address } }));
});
const page = (address: string) => ({ type: 'page', payload: { address } });

test('a link waits until somebody looks at the app and the user is known; then the newest one opens', async () => {
  const app = await openApp('background');
  await app.put(openDeepLink('/home/vn/fees'));
  expect(app.moves()).toEqual([]);

  // The first link is taken as the app comes to the front, and waits for the user. The second
  // cancels it, so only /home/vn/notifications moves once loading ends.
  await app.put(setUserLoading(true), changeNativeAppState.request('active'), openDeepLink('/home/vn/notifications'));
  expect(app.moves()).toEqual([]);
  await app.put(setUserLoading(false));
  expect(app.moves()).toEqual([page('/home/vn/notifications')]);

  await app.put(changeNativeAppState.request('background'), openDeepLink('/home/vn/kyc'));
  expect(app.moves()).toHaveLength(1);
  await app.put(changeNativeAppState.request('active'));
  expect(app.moves()).toHaveLength(2);
});

test('a link waits for the end of a change of country, also of one that failed', async () => {
  const app = await openApp();
  await app.put(renderCountryAndLocale({ country: 'vn', locale: 'en' }));
  // Choosing a country raises the flag that links wait on. The empty renderCountryAndLocale below
  // is what a failed change puts, and it lets the link go on.
  await app.put({ type: 'vantorix/footer/SELECT_COUNTRY', payload: 'ng' }, openDeepLink('/home/ng/fees'));
  expect(app.moves()).toEqual([]);
  await app.put(renderCountryAndLocale({}));
  expect(app.moves()).toEqual([page('/home/ng/fees')]);
});

// A bare path has no protocol and may change the session. With a protocol, the third part of the
// path must be 'login' and the host one of ours: /home/vn/logout fails the first condition,
// stranger.test and the link without a host fail the second.
test.each([
  ['/home/vn/logout', userLogout, true],
  ['https://own.test/home/vn/logout', userLogout, false],
  ['vantorix://own.test/home/vn/logout', userLogout, false],
  ['https://own.test/home/vn/login/ONE', loginToken, true],
  ['vantorix://own.test/home/vn/login/TWO', loginToken, true],
  ['https://stranger.test/home/vn/login/THREE', loginToken, false],
  ['vantorix:///home/vn/login/FOUR', loginToken, false],
])('%s changes the session as %p: %s', async (link, { type }, does) => {
  const app = await openApp();
  await app.put(openDeepLink(link));
  expect(app.has(type)).toBe(does);
});

test('of an opened link, analytics learns the name of the page alone', async () => {
  const app = await openApp();
  await app.put(openDeepLink('https://own.test/home/vn/sell_orders/confirm/S3CRET'));
  // Coming to the front logs an event of its own before this one, hence the look at the last call.
  expect(sendEventLog).toHaveBeenLastCalledWith('Open Deep Link', { payload: 'root.sellOrders' });
});

// To open inside, a web link needs one of our hosts and a path that isAvailablePath accepts. The
// help article and the bare domain have the host but not the path; a mail address has neither.
test.each([
  ['HTTPS://own.test/home/vn/fees', '/home/vn/fees', undefined],
  ['/home/vn/fees', '/home/vn/fees', undefined],
  ['https://stranger.test/home/vn/fees', undefined, 'https://stranger.test/home/vn/fees'],
  ['https://own.test/help/en/articles/7', undefined, 'https://own.test/help/en/articles/7'],
  ['https://own.test/', undefined, 'https://own.test/'],
  ['mailto:business@own.test', undefined, 'mailto:business@own.test'],
])('a pressed link to %s opens in the app or outside it', async (link, inApp, outside) => {
  const app = await openApp();
  await app.put(openLinkInApp(link));
  expect(app.moves()).toEqual(inApp ? [page(inApp)] : []);
  expect(jest.mocked(openURL).mock.calls[0]?.[0]).toBe(outside);
});

test.each(['/home/vn/logout', '/logout', '/home/vn/logout/1'])(
  'a link to %s in somebody’s text logs out nobody who has not been asked',
  async link => {
    // handleOpenLinkInApp catches root.logout before it could put openDeepLink, where a bare path
    // counts as the app's own and would log out at once.
    const app = await openApp();
    await app.put(openLinkInApp(link));
    expect(app.moves()).toEqual([{ type: 'root.logout', query: ASK_FIRST }]);
    expect(app.has(userLogout.type)).toBe(false);
  },
);

// The first case carries a sref too, and its uri wins. The post's sref yields an address and goes
// the way of a link; the landing page's yields none and is moved to directly.
test.each([
  ['its full link', { uri: 'https://own.test/home/vn/kyc', sref: 'root.fees' }, page('/home/vn/kyc')],
  ['its path', { path: '/home/vn/kyc' }, page('/home/vn/kyc')],
  ['its page', { sref: 'root.landing({"mode":"kovra"})' }, { type: 'root.landing', payload: { mode: 'kovra' } }],
  ['its post', { sref: 'root.postDetails({"id":12,"canonical":"abc"})' }, page('/forum/vn/12-abc')],
])('a tapped notification opens %s', async (_, data, expected) => {
  const app = await openApp();
  await app.put(openAppFromNotification({ data }));
  expect(app.moves()).toEqual([expected]);
});

test('who comes back after a long time finds the screen loaded anew', async () => {
  const app = await openApp();
  const screen = { match: { params: { id: 7 } }, routerID: 'root.fiatDepositDetails' };
  await app.put(NativeAppActions.changeNavigationState.request({ name: 'DEPOSIT', params: screen }));
  const leave = async (minutes: number) => {
    await app.put(changeNativeAppState.request('background'));
    const now = Date.now() + minutes * 60_000;
    const clock = jest.spyOn(Date, 'now').mockReturnValue(now);
    // The handlers run within this put and so see the shifted clock; it may be restored only
    // afterwards.
    await app.put(changeNativeAppState.request('active'));
    clock.mockRestore();
  };
  // One minute is 60,000 ms, short of the 300,000 that count as long; ten minutes are 600,000 and
  // bring the reload.
  await leave(1);
  expect(app.has(ScreenRefreshActions.reloadAfterInactive.type)).toBe(false);
  await leave(10);
  const { reloadAfterInactive } = ScreenRefreshActions;
  const { params } = screen.match;
  expect(app.payloadOf(reloadAfterInactive.type)).toEqual({ name: 'DEPOSIT', params, routerID: screen.routerID });
});
