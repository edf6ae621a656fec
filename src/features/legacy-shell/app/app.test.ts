/*
 * Runs the shell's sagas against a real store, with a fake clock and mocks for the native
 * services, the domain check and the web view, and checks the state they leave and what the page
 * is told. Each test calls `start` first, which resets the mocks and the list of answering domains
 * that all tests share. A test then dispatches with `does`, lets time go by with `pass`, and reads
 * the outcome through `page`, `app` or the spies.
 */
import * as domains from '@/core/env/apiDomains';
import { watchWebViewBridge, webViewRef } from '../bridge';
import { loadedDomFromBridge } from '../bridge/actions';
import * as actions from '../core/actions';
import { selectAppState, selectWebViewState } from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import { makeShellStore } from '../core/store';
import { forgetFailures } from './domains';
import { watchApp } from './watchApp';
import { watchWebView } from './watchWebView';

const ONE = 'https://one.test';
const TWO = 'https://two.test';
const MINUTE = 60_000;
const say = jest.fn();
const reload = jest.fn();
/**
 * Read anew at each domain check, so a test can block or free a domain halfway through. `start`
 * refills it, so it must be set after that call.
 */
let answering: string[];

function start() {
  jest.restoreAllMocks();
  jest.useFakeTimers();
  // The failure counts sit in a module-level map that outlives the store. Left over, a domain that
  // failed twice in one test would not be asked in the next.
  forgetFailures();
  say.mockReset();
  reload.mockReset();
  answering = [ONE, TWO];
  // Gives the first of the asked domains that is in `answering`, so the caller's order decides.
  // When none is, the result is undefined, which the sagas take for "no domain answers".
  jest
    .spyOn(domains, 'getReachableDomain')
    .mockImplementation(async asked => asked.find(domain => answering.includes(domain)));
  // With null from `settings`, parsing the operator's list throws and is caught, so the domains
  // set below stay unless a test gives another answer.
  const services = {
    restart: jest.spyOn(ShellNativeServices, 'restartApp').mockResolvedValue(undefined),
    log: jest.spyOn(ShellNativeServices, 'sendLogEvent').mockImplementation(),
    alert: jest.spyOn(ShellNativeServices, 'showAlert').mockImplementation(),
    settings: jest.spyOn(ShellNativeServices, 'getRemoteConfigValue').mockResolvedValue(null),
  };
  jest.spyOn(ShellNativeServices, 'clearAllNotifications').mockResolvedValue(undefined);
  jest.spyOn(ShellNativeServices, 'setBadgeNumber').mockResolvedValue(undefined);
  jest.spyOn(ShellNativeServices, 'getInitialURL').mockResolvedValue(undefined);
  webViewRef.current = { say, reload, inject: jest.fn(), goBack: () => false };
  const { appStore } = makeShellStore({ watchApp, watchWebViewBridge, watchWebView });
  appStore.dispatch(actions.setBackupDomainsAction([ONE, TWO]));
  appStore.dispatch(actions.setActiveDomainAction(ONE));
  // Even 0 ms is of use: the async variant lets pending promises settle, so the sagas run on to
  // their next real wait.
  const pass = async (ms = 0) => void (await jest.advanceTimersByTimeAsync(ms));
  return {
    services,
    pass,
    page: () => selectWebViewState(appStore.getState()),
    app: () => selectAppState(appStore.getState()),
    // Dispatches all actions back to back and settles once at the end, so no promise resolves
    // between two of them.
    async does(...done: Parameters<typeof appStore.dispatch>[0][]) {
      for (const action of done) appStore.dispatch(action);
      await pass();
    },
  };
}
afterEach(() => jest.useRealTimers());

const begin = actions.startWebViewLoadRequestAction;
const there = loadedDomFromBridge('');

test('a silent page is called slow after 10 seconds and given up after 40, for the next domain', async () => {
  const { does, pass, page } = start();
  answering = [TWO];
  await does(actions.setWebUriAction(`${ONE}/btc/vn`));
  // 9999 ms and then 2 more stand on either side of the 10 second limit; another 30 000 make 40
  // 001, just past the second one.
  await pass(9999);
  expect(page().isOverMaxNetworkTimeout).toBe(false);
  await pass(2);
  expect(page().isOverMaxNetworkTimeout).toBe(true);
  await pass(30_000);
  expect(page()).toMatchObject({ isOverMaxNetworkTimeout: false, hasError: false, activeDomain: TWO });
  expect(page().currentUri).toContain(`${TWO}/btc/vn`);
});

// Two ways to escape the timers: the first page reports its DOM and so ends both races, while for
// the second address, which is not ours, no race is started. `closeMenu` is there only to fill the
// second step.
test.each([
  ['a page that is there after 5 seconds', begin(`${ONE}/btc/vn`), there],
  ["a partner's page, on which somebody pays", begin('https://pay.test/1'), actions.closeMenu()],
])('%s is never given up', async (_, load, next) => {
  const { does, pass, page } = start();
  await does(load);
  await pass(5000);
  await does(next);
  await pass(60_000);
  expect(page()).toMatchObject({ isOverMaxNetworkTimeout: false, hasError: false, activeDomain: ONE });
});

test("what was said of a slow page does not lie over the partner's page that follows", async () => {
  const { does, pass, page } = start();
  await does(begin(`${ONE}/btc/vn`));
  await pass(11_000);
  expect(page().isOverMaxNetworkTimeout).toBe(true);
  // The slow flag is taken back before the saga asks whose address it is, so a load that gets no
  // timers clears it too.
  await does(begin('https://pay.test/1'));
  expect(page().isOverMaxNetworkTimeout).toBe(false);
});

test('a domain that answers but gives no page is tried twice, then the next; then it is for the user to say "again"', async () => {
  const { does, page } = start();
  await does(actions.setWebUriAction(`${ONE}/btc/vn`));
  const fail = actions.onLoadErrorWebViewAction('refused');
  // The first failure leaves ONE at 1, under the limit of 2, so it is opened again. The second
  // drops it and TWO opens; the third leaves TWO at 1 and opens it again. The fourth leaves no
  // candidate, and the error stays.
  for (const activeDomain of [ONE, TWO, TWO]) {
    await does(fail);
    expect(page()).toMatchObject({ activeDomain, hasError: false }); // who is signed in on one is a stranger on the other
  }
  await does(fail);
  expect(page()).toMatchObject({ activeDomain: TWO, hasError: true, retrying: false });

  // Clears the counts, so TWO may be asked again; as the active domain it comes first and is kept.
  await does(actions.forceRetryWithBackupDomainsAction());
  expect(page()).toMatchObject({ activeDomain: TWO, hasError: false });
});

test('whoever had to leave a blocked domain comes back to it with the next start, as soon as it answers', async () => {
  const { does, page } = start();
  jest.spyOn(ShellNativeServices, 'getInitialNotification').mockResolvedValue(undefined);
  answering = [TWO];
  await does(actions.setActiveDomainAction(TWO), actions.setWebUriAction(`${TWO}/btc/vn`), there);
  await does(actions.startAppAction());
  expect(page().currentUri).toContain(`${TWO}/btc/vn`);

  // Both answer now, so only the order matters: the retry asks TWO first because it is active,
  // while the start asks ONE first because it heads the backup list.
  answering = [ONE, TWO];
  await does(actions.retryWithBackupDomainsAction()); // in mid-use nobody is moved
  expect(page().activeDomain).toBe(TWO);
  await does(actions.startAppAction());
  expect(page()).toMatchObject({ activeDomain: ONE, currentUri: expect.stringContaining(`${ONE}/btc/vn`) });
});

// Our own host is kept, and any other gives way to the active domain with the path preserved. In
// the last row `one.test` is only the user part before the @; the host is `evil.test`.
test.each([
  ['vantorix://one.test/btc/?login=1', `${ONE}/btc/?login=1`],
  ['https://two.test/btc/vn', `${TWO}/btc/vn`],
  ['vantorix://evil.test/btc/vn', `${ONE}/btc/vn`],
  ['https://one.test@evil.test/btc/vn', `${ONE}/btc/vn`],
])('the link %s opens a page of ours', async (link, opened) => {
  const { does, page } = start();
  await does(actions.initPath(link));
  expect(page().currentUri).toContain(opened);
  expect(new URL(page().currentUri ?? '').searchParams.get('MOBILE_PLATFORM')).toBe('android');
});

test('a link to a place in the page that is open loads that page anew', async () => {
  const { does, page } = start();
  await does(actions.initPath(`${ONE}/btc/vn`));
  const opened = page().currentUri;
  // Only the fragment differs, so the stored address stays as it is and the load has to come from
  // `reload`.
  await does(actions.initPath(`${ONE}/btc/vn#faq`));
  expect(page().currentUri).toBe(opened);
  expect(reload).toHaveBeenCalledTimes(1);
});

test.each([
  [14, false, false],
  [16, false, true],
  [16, true, false],
])('after %i minutes away, brought back by a link: %s, the app starts anew: %s', async (minutes, byLink, isNew) => {
  const { does, pass, services } = start();
  // Going active first matters, as each handler returns early when the state is already the one it
  // would set.
  await does(actions.changeAppStateActiveAction(), actions.changeAppStateBackgroundAction());
  await pass(minutes * MINUTE);
  // The link must come between leaving and returning: `watchReloadApp` looks at the last move
  // before the app turns active.
  if (byLink) await does(actions.initPath(`${ONE}/btc/vn`));
  await does(actions.changeAppStateActiveAction());
  expect(services.restart).toHaveBeenCalledTimes(isNew ? 1 : 0);
});

test("the operator's domains count from the first start on, ours before them; what cannot be read changes nothing", async () => {
  const { does, page, services } = start();
  // One answer is enough: the domain list is asked for first, and the time limit read after it
  // gets null again.
  services.settings.mockResolvedValueOnce('{"domains":["https://three.test"]}' as never);
  await does(actions.changeAppStateActiveAction());
  expect(page().backupDomains).toEqual([expect.any(String), 'https://three.test']);
  services.settings.mockResolvedValue('{' as never);
  await does(actions.changeAppStateBackgroundAction());
  // Sets the clock without firing timers. The 13 hours must exceed the fetch interval, or the
  // broken text would not be read at all.
  jest.setSystemTime(Date.now() + 13 * 60 * MINUTE);
  await does(actions.changeAppStateActiveAction());
  expect(page().backupDomains).toHaveLength(2);
});

test('a pressed notification, the menu and the back button wait until the page listens', async () => {
  const { does } = start();
  const said = () => say.mock.calls.map(([text]) => text);
  const loaded = actions.onLoadEndWebViewAction(null);
  await does(actions.onLoadStartWebViewAction(null));
  await does(actions.openNotificationAction({ data: { sref: 'root.trade({"ref":"T1"})' } }));
  expect(said()).toEqual([]);
  await does(there, loaded);
  expect(said()).toEqual(['GOTO:root.trade({"ref":"T1"})']);

  // A new load shuts the page off again, so both wishes are held and later told in the order they
  // were made.
  await does(actions.onLoadStartWebViewAction(null), actions.gotoPage('back#1'), actions.gotoPage('root.home'));
  expect(said()).toHaveLength(1);
  await does(loaded);
  expect(said()).toHaveLength(1); // its code does not run yet
  await does(there);
  expect(said().slice(1)).toEqual(['GOBACK:', 'GOTO:root.home']);
});

test.each([
  ['the menu', actions.gotoPage('root.home')],
  ['a notification', actions.openNotificationAction({ data: { sref: 'root.home' } })],
])("from a partner's page %s leads back to ours, and then to what was pressed", async (_, pressed) => {
  const { does, page } = start();
  const [begins, loaded] = [actions.onLoadStartWebViewAction(null), actions.onLoadEndWebViewAction(null)];
  await does(actions.setWebUriAction(`${ONE}/btc/vn`), begins, loaded);
  await does(begins, actions.changeNavigationStateAction('https://pay.test/1'), loaded, pressed);
  // A query straight after the host means the front page, not `/btc/vn`, where the reader was
  // before the partner's page.
  expect(page().currentUri).toMatch(RegExp(`^${ONE}/?\\?`));
  expect(say).not.toHaveBeenCalled();
  await does(begins, there, loaded);
  expect(say.mock.calls.map(([text]) => text)).toEqual(['GOTO:root.home']);
});

const countries = [
  { country_code: 'vn', name: 'Vietnam', locale: 'vi' },
  { country_code: 'za', name: 'South Africa', locale: 'en' },
];
test.each([
  ['vn', 'vn', 'vi'],
  ['vn-en', 'vn', 'en'],
  ['vn-fr', 'vn', 'vi'],
  ['xx', null, null],
])('the market %s', async (path, countryCode, langCode) => {
  const { does, app, page } = start();
  // The list is still empty, so the saga waits for `setCountries`. With `vn-fr` the language falls
  // back to `vi`, as only `en` overrides the country's own; `xx` is not in the list and changes
  // nothing.
  await does(actions.changeCountry(path, false)); // the page may name its market before the list is there
  await does(actions.setCountries(countries));
  expect(app()).toMatchObject({ countryCode, langCode });
  expect(page().currentUri).toBeNull(); // the page is there already
});

test('choosing a market opens its page once, in its language', async () => {
  const { does, page, app } = start();
  await does(actions.setCountries(countries), actions.changeCountry('vn-en'));
  expect(app()).toMatchObject({ countryCode: 'vn', langCode: 'en' });
  expect(page().currentUri).toContain(`${ONE}/btc/vn-en?`);
});

test('a report of a fault is sent after a yes, without what would sign somebody in', async () => {
  const { does, services } = start();
  const log = jest.spyOn(console, 'error').mockImplementation();
  await does(
    actions.setWebViewNavigationUriAction(`${ONE}/btc/vn/login/s3cret`),
    actions.setDeviceIdentifier({ deviceIdentifier: 's3cret-push' }),
    actions.sendBugReportAction(),
  );
  // Presses a button of the latest alert, 0 for cancel and 1 for OK, and lets the waiting saga go
  // on.
  const answer = async (at: number) => {
    services.alert.mock.lastCall?.[2]?.[at]?.onPress?.();
    await does();
  };
  await answer(0);
  expect(services.log).not.toHaveBeenCalled();
  await does(actions.sendBugReportAction());
  await answer(1);
  const sent = JSON.stringify([services.log.mock.calls, log.mock.calls]);
  // Shows that a report really went out; otherwise the next check would pass on an empty one. That
  // check covers the login address and the push identifier alike, since both contain `s3cret`.
  expect(sent).toContain('webViewReducer');
  expect(sent).not.toContain('s3cret');
});
