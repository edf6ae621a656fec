/*
 * Plays both sides of the conversation between page and phone app. Each test starts with a real
 * store on an opened page, and a fake postMessage that either records the texts or answers them at
 * once through handleMessageFromNative. Texts gather in one list and requested page changes in
 * another. The host object and the storage outlive a single test, so a test sets the values that
 * it depends on.
 */
import * as analytics from '@/core/analytics/sendEventLog';
import { setEnvConfig } from '@/core/env/globals';
import { locationSlice } from '@/core/location';
import { locationChanged, stateGo } from '@/core/location/actions';
import { logUserOut, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import type { CurrentUserRecord } from '@/core/session/records';
import { removeAsyncStorageItem, saveItem } from '@/core/storage';
import { type Action, assignStore, createAppStore } from '@/core/store';
import { host } from '@/platform/host';
import {
  getBackupData,
  handleMessageFromNative,
  invokeShell,
  phoneKeys,
  requiredWebviewState,
  send,
  sendBugReport,
  sendCurrentCountry,
  shellBridgeFeature,
  socialAuth,
} from '.';
import { learnPushAddress } from './pushAddress';

/**
 * The fake phone app and the middleware look these up at each call, so giving them a new empty
 * list is enough to start counting afresh.
 */
let sent: string[];
let moves: Action[];

/** The website as the phone app shows it, on a page of the table. */
function openInShell(beforeItOpens = () => {}) {
  // Builds a new store for each call. The middleware notes each stateGo and still passes it on, so
  // watching changes nothing. Only the two pages in routesMap exist here, which is what the GOTO
  // tests rely on.
  const { appStore } = createAppStore({
    features: [{ slices: [locationSlice] }, sessionFeature, shellBridgeFeature],
    report: console.error,
    middlewares: [
      () => next => action => {
        if ((action as Action).type === stateGo.type) moves.push(action as Action);
        return next(action);
      },
    ],
  });
  assignStore(appStore);
  const routesMap = { 'root.dashboard.wallets': {}, 'root.dashboard.escrow.trades': {} };
  const payload = { mode: 'btc', tradeStatus: 'active' };
  const place = { type: 'root.dashboard.escrow.trades', payload, query: {}, search: '', pathname: '/', routesMap };
  // Runs when the store is in place but no location has been announced yet: the moment at which an
  // early message from the phone app can arrive.
  beforeItOpens();
  appStore.dispatch(locationChanged(place));
  return appStore;
}

// The platform and the recorder have to stand before the page opens, since send is silent without
// a phone app. The list is emptied again afterwards, so that tests don't count what the opening
// itself sent.
beforeEach(() => {
  sent = [];
  moves = [];
  setEnvConfig({ serverEnv: { current_country: 'vn', locale: 'en', country_locale: { vn: 'vi' } } });
  host.MOBILE_PLATFORM = 'android';
  host.ReactNativeWebView = { postMessage: text => void sent.push(text) };
  openInShell();
  sent = [];
});

afterEach(() => jest.restoreAllMocks());

/** Plays the phone app: answers the next call with this result. */
const answerWith = (result: string) => {
  // The name before the first colon goes back unchanged, because it tells which call is answered.
  // The answer arrives while postMessage is still running, and from here on nothing is recorded in
  // the list of sent texts.
  host.ReactNativeWebView = { postMessage: text => handleMessageFromNative(`${text.split(':')[0]}:${result}`) };
};

// An object becomes JSON. Null counts as an object in JavaScript, so it takes the same way and
// gives "null", while 5 goes through String. Without a platform the fifth message is dropped and
// the count stays at 4.
test('messages are a name and a text, and go nowhere outside the phone app', () => {
  send('SET_SERVER_ENV', { a: 1 });
  send('CHANGE_MODE', null);
  send('CHANGE_MODE', 5);
  sendCurrentCountry();
  expect(sent).toEqual(['SET_SERVER_ENV:{"a":1}', 'CHANGE_MODE:null', 'CHANGE_MODE:5', 'SEND_CURRENT_COUNTRY:vn-en']);

  host.MOBILE_PLATFORM = undefined;
  send('CHANGE_MODE', 'btc');
  expect(sent).toHaveLength(4);
});

// Two calls of the same name are answered in reverse order, so only the full name before the colon
// can match them. The answer is cut at its first colon alone and keeps "with:colons" whole. An
// answer after the timeout must not throw. The fake clock has to be on before the calls start
// their timers.
test('calls are told apart, and one that needs nobody is not waited for longer than a second', async () => {
  jest.useFakeTimers();
  const calls = [invokeShell('CHECK_HAS_TOUCH_ID_KEY', 1, false), invokeShell('CHECK_HAS_TOUCH_ID_KEY', 2, false)];
  const [first = '', second = ''] = sent.map(text => text.split(':')[0]);
  handleMessageFromNative(`${second}:with:colons`);
  await expect(calls[1]).resolves.toBe('with:colons');
  jest.advanceTimersByTime(1000);
  await expect(calls[0]).rejects.toThrow('timeout');
  expect(() => handleMessageFromNative(`${first}:1`)).not.toThrow();
  jest.useRealTimers();
});

// Five messages lead to two moves. "constructor" is in the list because every plain object
// inherits a property of that name, so a careless lookup in routesMap would take it for a page.
// The search text keeps its own colon.
test('the phone app opens pages of the website, and no others', () => {
  handleMessageFromNative('GOTO:root.dashboard.escrow.trades({"tradeStatus":"active"})');
  handleMessageFromNative('GOTO:root.elsewhere');
  handleMessageFromNative('GOTO:constructor');
  handleMessageFromNative('ANYTHING:else');
  handleMessageFromNative('GLOBAL_SEARCH:btc: now?');
  expect(moves.map(({ payload }) => payload)).toEqual([
    { type: 'root.dashboard.escrow.trades', payload: { tradeStatus: 'active' } },
    { type: 'root.globalSearch', query: { query: 'btc: now?' } },
  ]);
});

// The request arrives before the first location is announced, and pageOpened takes it up in its
// last step.
test('a page that the phone app asks for while the first one opens comes after that', () => {
  openInShell(() => handleMessageFromNative('GOTO:root.dashboard.wallets'));
  expect(moves.map(({ payload }) => payload)).toMatchObject([{ type: 'root.dashboard.wallets' }]);
});

// The payload of the page also holds the mode, which the expected name leaves out. The space after
// the colon belongs to the expected text. While the flag is false, the key is missing altogether
// instead of being undefined.
test('the open page is named as the menu names it, where the phone app asks for it', () => {
  host.activeMenuItemReady = true;
  expect(requiredWebviewState()).toMatchObject({
    activeSref: 'root.dashboard.escrow.trades({"tradeStatus": "active"})',
  });
  host.activeMenuItemReady = false;
  expect(requiredWebviewState()).not.toHaveProperty('activeSref');
});

// Without postMessage the message is lost and an event is logged in its place. Looking through all
// logged arguments for the token makes sure that it hasn't slipped into another field either.
test('a message that cannot be delivered is counted by its name alone: it may hold keys', () => {
  const logged = jest.spyOn(analytics, 'sendEventLog').mockImplementation();
  host.ReactNativeWebView = {};
  send('SET_JSTORAGE', { token: 'secret' });
  expect(logged).toHaveBeenCalledWith(
    'Missing WebViewMessageChannel.postMessage',
    expect.objectContaining({ data: 'SET_JSTORAGE', isAndroid: true }),
  );
  expect(JSON.stringify(logged.mock.calls)).not.toContain('secret');
});

describe('a sign-in with another company', () => {
  beforeEach(() => {
    host.isOauthOnMobileSupported = true;
  });

  // Only the field of the asked provider is handed on; "more" is dropped.
  test('gives its token', async () => {
    answerWith('{"google_token":"G1","more":1}');
    await expect(socialAuth('google')).resolves.toEqual({ google_token: 'G1' });
  });

  // The failures come from different steps: "false" is valid JSON but no token, an error in the
  // answer is thrown with its own text, and an unknown provider fails only at the end, although a
  // token came.
  test.each([
    ['google', '', /JSON/],
    ['google', 'false', 'Response OAuth from Mobile is invalid'],
    ['facebook', '{"error":"No network"}', 'No network'],
    ['other', '{"google_token":"G1"}', 'Unknown OAuth Provider'],
  ])('with %s fails after the answer "%s"', async (provider, result, failure) => {
    answerWith(result);
    await expect(socialAuth(provider)).rejects.toThrow(failure);
  });

  // No answer is prepared, since the refusal comes before the phone app is asked.
  test('needs a phone app that can do it', async () => {
    host.isOauthOnMobileSupported = false;
    await expect(socialAuth('google')).rejects.toThrow('Not supported oauth on mobile app yet!');
  });
});

// The faked addEventListener keeps the handlers, so that the test itself can play the touch. After
// that touch one second has to pass, and the result is undefined, not an error.
test('a finger on the phone gives the code; when its prompt was closed, the next touch of the page ends the waiting', async () => {
  answerWith('123456');
  await expect(phoneKeys.confirm(7, 'Release')).resolves.toBe('123456');

  jest.useFakeTimers();
  const touches: (() => void)[] = [];
  globalThis.addEventListener = ((_: string, touch: () => void) => touches.push(touch)) as never;
  host.ReactNativeWebView = { postMessage: () => {} }; // no answer is what the phone app gives then
  const closed = phoneKeys.confirm(7, 'Release');
  touches[0]?.();
  jest.advanceTimersByTime(1000);
  await expect(closed).resolves.toBeUndefined();
  jest.useRealTimers();
});

test('a key that the phone could not keep is no key', async () => {
  answerWith('');
  await expect(phoneKeys.save(7, 'SECRET')).rejects.toThrow();
});

// A refusal is remembered like an address, so it has to be removed before the phone app is asked
// again. The third round would get "other", but the stored T0KEN is used without asking. The
// service is fcm because the platform is android.
test('pushes reach the phone app once its address is known, which is asked for once a day', async () => {
  answerWith('push_denied');
  await learnPushAddress();
  expect(host.phoneHeaders).toBeUndefined();
  await removeAsyncStorageItem('phone-push-address');
  answerWith('T0KEN');
  await learnPushAddress();
  answerWith('other');
  await learnPushAddress();
  expect(host.phoneHeaders).toEqual({ 'X-Mobile-Identifier': 'T0KEN', 'X-Mobile-Notification-Service': 'fcm' });
});

// Signed out, the page takes user 7 from the phone app's answer. Once user 8 is signed in, the
// page's own record wins, while device_uuid still comes from the phone app.
test('what the page does not know of its user, the phone app may have kept', async () => {
  answerWith('{"user":{"id":7,"username":"linh"},"device_uuid":"D1"}');
  const store = openInShell();
  const read = (name: string) =>
    new Promise(resolve => {
      store.injectSaga(name, function* () {
        resolve(yield* getBackupData());
      });
    });
  expect(await read('signed out')).toEqual({ user: { id: 7, username: 'linh' }, device_uuid: 'D1' });

  store.dispatch(setCurrentUser({ id: 8, username: 'chidi' }));
  expect(await read('signed in')).toMatchObject({ user: { username: 'chidi' }, device_uuid: 'D1' });
});

// The time is in seconds and lies a minute ahead. The helper returns only names with SCHEDULE in
// them, which fits both setting and cancelling, and leaves out menus and other traffic.
test('a user is reminded to mine until they sign out, and again when they come back', async () => {
  setEnvConfig({ serverEnv: { current_country: 'vn' }, coinCurrencyConfig: { not_coin_modes: ['kovra'] } as never });
  const store = openInShell();
  const user = { id: 7, next_mine_at: Math.floor(Date.now() / 1000) + 60 } as CurrentUserRecord;
  const reminders = async (...actions: Action[]) => {
    sent = [];
    for (const action of actions) store.dispatch(action);
    await new Promise(resolve => setTimeout(resolve, 20));
    return sent.map(text => text.split(':')[0]).filter(name => name?.includes('SCHEDULE'));
  };
  // The same time is asked for once, even when the record comes twice in a row. Signing out
  // forgets that time, so the very same one is scheduled again afterwards.
  expect(await reminders(setCurrentUser(user), setCurrentUser(user))).toEqual(['SET_SCHEDULE_NOTIFICATION']);
  expect(await reminders(setCurrentUser(user))).toEqual([]);
  expect(await reminders(logUserOut())).toEqual(['CANCEL_SCHEDULED_NOTIFICATIONS']);
  expect(await reminders(setCurrentUser(user))).toEqual(['SET_SCHEDULE_NOTIFICATION']);
  // Who signs out while the words are still on their way is not reminded either.
  store.dispatch(logUserOut());
  // The logout just before has emptied the remembered time. Otherwise the unchanged time alone
  // would keep the reminder back, and the cancelling would not be tested.
  expect(await reminders(setCurrentUser(user), logUserOut())).toEqual(['CANCEL_SCHEDULED_NOTIFICATIONS']);
});

// The old error is 90,000,000 ms, or 25 hours, back. Alone it causes no report at all, and next to
// a fresh one it is left out.
test("a bug report tells of the last day's errors", async () => {
  const logged = jest.spyOn(analytics, 'sendEventLog').mockImplementation();
  const old = { message: 'old', ts: Date.now() - 90_000_000 };
  await saveItem('uncaughtErrors', [old]);
  await sendBugReport();
  expect(logged).not.toHaveBeenCalled();
  const fresh = { message: 'fresh', ts: Date.now() };
  await saveItem('uncaughtErrors', [old, fresh]);
  await sendBugReport();
  expect(logged).toHaveBeenCalledWith('Send WebView Errors', expect.objectContaining({ errors: [fresh] }));
});
