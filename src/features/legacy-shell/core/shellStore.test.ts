/*
 * Checks what outlives a restart of the app, and what the selectors make of the state. `start`
 * builds a store and waits until the stored state is back; `afterRestart` dispatches actions,
 * flushes and starts a second store, so what it returns has gone through storage. Some tests write
 * `persist:root` by hand instead, to begin from older or broken state.
 */
import { appAsyncStorage } from '@/platform/storage';
import * as actions from './actions';
import { selectAppState, selectIsLoggedIn, selectMainColor, selectOwnDomains, selectWebViewState } from './selectors';
import { makeShellStore } from './store';

const PAGE = 'https://exchange.test/btc/vn';

async function start() {
  const { appStore, rehydrateStore } = makeShellStore();
  await rehydrateStore();
  // A function, so that a test sees the state of the moment and can look again after a dispatch.
  const view = () => ({ page: selectWebViewState(appStore.getState()), app: selectAppState(appStore.getState()) });
  return { ...appStore, view };
}

/** Does this, and starts the app anew. */
async function afterRestart(...done: Parameters<Awaited<ReturnType<typeof start>>['dispatch']>[0][]) {
  const store = await start();
  for (const action of done) store.dispatch(action);
  // Writes are throttled: without this the second store could read the storage before the actions
  // have reached it.
  await store.flush();
  return start();
}

beforeEach(async () => {
  // The stores of all these tests share one storage, so what one test leaves behind would be
  // restored in the next.
  for (const key of await appAsyncStorage.getAllKeys()) await appAsyncStorage.removeItem(key);
});

// Each row holds the end of the title, the address that was open and the one expected after the
// restart. In the first, version 0.1 becomes 1.0.0 in its old place, `tab=2` stays, and the two
// missing parameters are added at the end.
test.each([
  [
    'the page of that time, as this version asks for it',
    `${PAGE}?MOBILE_APP_VERSION=0.1&tab=2`,
    `${PAGE}?MOBILE_APP_VERSION=1.0.0&tab=2&MOBILE_PLATFORM=android&MOBILE_DIST_TYPE=store`,
  ],
  ['no login link: it is used up, and whoever finds it could be the user', `${PAGE}/login/abc123`, null],
  [
    "no page of others: it stood there for a payment, and would now stand under the exchange's name",
    'https://pay.test/1',
    null,
  ],
])('the next start opens %s', async (_, address, opened) => {
  // Names exchange.test as one of the website's domains, which is what sets the first row apart
  // from pay.test in the last.
  const store = await afterRestart(
    actions.setBackupDomainsAction(['https://exchange.test']),
    actions.setWebViewNavigationUriAction(address),
  );
  expect(store.view().page).toMatchObject({ currentUri: opened, navigationUri: opened });
  // Searches every entry on the device, not just the shell's own: the login code must lie nowhere.
  expect(JSON.stringify(await appAsyncStorage.multiGet(await appAsyncStorage.getAllKeys()))).not.toContain('abc123');
});

test('of the user only name and address are kept; tokens, gifts and the state of a load are not', async () => {
  const user = { id: 7, username: 'linh', email: 'linh@example.com', intercom_hash: 'H4SH' };
  const store = await afterRestart(
    actions.setJstorage({ user, token: 'T0KEN', giftBox: { link: '/gift' } }),
    actions.setWebViewErrorAction('Timeout'),
    actions.setWebViewRetryingAction(true),
  );
  expect(store.view().page).toMatchObject({ hasError: false, retrying: false });
  // `toMatchObject` overlooks extra fields, so it would not notice a hash that was kept; the
  // search through the stored text below does.
  expect(store.view().page.jstorage).toMatchObject({
    pendingNotificationCount: 0,
    user: { id: 7, username: 'linh', email: 'linh@example.com' },
    token: null,
    giftBox: { link: null },
  });
  expect(selectIsLoggedIn(store.getState())).toBe(true);
  expect((await appAsyncStorage.getItem('persist:root')) ?? '').not.toMatch(/T0KEN|H4SH/);
  // A stranger's page names no user.
  store.dispatch(actions.setJstorage({ pendingNotificationCount: 0 }));
  // The message has no `user` key, and that has to end the login: merging it into the old record
  // would keep user 7 logged in.
  expect(selectIsLoggedIn(store.getState())).toBe(false);
});

test('what an older version kept of pages is forgotten, and the rest goes on', async () => {
  const webview = { navigationUri: PAGE, activeSref: 'root.old', title: 'Old', deviceIdentifier: 'D1' };
  const app = { bottomTabActiveSref: 'root.old', countryCode: 'vn' };
  // Version 1 is below 2, so the migration runs. It clears the addresses and names of pages in
  // both parts and leaves the other fields, here `deviceIdentifier` and `countryCode`.
  await appAsyncStorage.setItem('persist:root', JSON.stringify({ version: 1, webview, app }));
  const { page, app: frame } = (await start()).view();
  expect(page).toMatchObject({ currentUri: null, navigationUri: null, activeSref: null, title: 'Vantorix' });
  expect(page.deviceIdentifier).toBe('D1');
  expect(frame).toMatchObject({ bottomTabActiveSref: null, countryCode: 'vn', backgroundTimeToExpired: 900_000 });
});

test('state that cannot be read does not keep the app from starting', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  // Cut off in the middle, so `JSON.parse` throws on it; the store has to come up with its
  // defaults.
  await appAsyncStorage.setItem('persist:root', '{"version":2,"webview":');
  expect((await start()).view().app.coinCurrency).toBe('btc');
});

test('there is one reminder of a type, and none whose time has passed', async () => {
  const store = await start();
  const remind = (type: string, time: number) =>
    store.dispatch(actions.scheduleNewNotification({ type, time, title: '', body: '', id: `${time}` }));
  const later = Date.now() + 60_000;
  remind('kovra', later);
  remind('kovra', later + 1);
  remind('trade', Date.now() - 1);
  store.dispatch(actions.removedOutdatedNotifications());
  // `toEqual` allows no further keys, so `trade`, 1 ms too late, must be gone, and `kovra` must
  // hold the later of its two times.
  expect(store.view().app.scheduledNotifications).toEqual({ kovra: expect.objectContaining({ time: later + 1 }) });
});

test('the frame has the colour of the coin, and its own for one without', async () => {
  const store = await start();
  const colorOf = (coin: string) => {
    store.dispatch(actions.setCoinCurrencyAction(coin));
    return selectMainColor(store.getState());
  };
  // `eth` has an entry of its own; `doge` has none and takes `MAIN_COLOR`, which is also the
  // colour of the default coin.
  expect(['eth', 'doge', ''].map(colorOf)).toEqual(['#0a5483', '#9b59b6', '#9b59b6']);
});

test('a domain that the operator has mistyped does not count, and silences none of the others', async () => {
  const store = await start();
  // Without a scheme the first is no URL, so `URL.canParse` drops it; the second must still come
  // through.
  store.dispatch(actions.setBackupDomainsAction(['exchange.test', 'https://exchange.test']));
  const domains = selectOwnDomains(store.getState());
  expect(domains).toContain('https://exchange.test');
  expect(() => domains.map(domain => new URL(domain))).not.toThrow();
});
