/*
 * Plays the page's side of the bridge against a real shell store, with the native services mocked.
 * Each test calls open, which puts a fake web view in webViewRef and returns hear. That sends a
 * text through hearPage as if a page at the given address had spoken, dispatches the action that
 * comes of it and returns what the shell said last. Effects that the page isn't told of are read
 * from the app state or from the spies.
 */
import * as touchIdKey from '@/core/biometrics/touchIdKey';
import { BiometricError } from '@/platform/BiometricError';
import { setActiveDomainAction, setBackupDomainsAction } from '../core/actions';
import { selectAppState, selectWebViewState } from '../core/selectors';
import { ShellNativeServices } from '../core/services';
import { makeShellStore } from '../core/store';
import { hearPage, watchWebViewBridge, webViewRef } from '.';

const OURS = 'https://exchange.test';
const domains = [OURS, 'https://other.test'];
/**
 * Shared by all the tests, hence the reset in open.
 */
const say = jest.fn();

function open() {
  // Takes away the spies of the test before, so a test has to call open first and set its own
  // spies afterwards.
  jest.restoreAllMocks();
  say.mockReset();
  jest.spyOn(console, 'error').mockImplementation();
  webViewRef.current = { say, inject: jest.fn(), reload: jest.fn(), goBack: () => false };
  const { appStore } = makeShellStore({ watchWebViewBridge });
  appStore.dispatch(setBackupDomainsAction(domains));
  appStore.dispatch(setActiveDomainAction(OURS));
  const hear = async (text: string, from = `${OURS}/btc/vn`) => {
    const message = hearPage(text, from, domains);
    if (message) appStore.dispatch(message);
    // Lets chains of settled promises run on without a timer. Work that needs a real timer or a
    // slow import isn't finished by then.
    for (let turn = 0; turn < 30; turn += 1) await Promise.resolve();
    // Undefined as long as the shell has said nothing, which is how a test sees that no answer
    // came.
    return say.mock.lastCall?.[0];
  };
  return { hear, page: () => selectWebViewState(appStore.getState()), app: () => selectAppState(appStore.getState()) };
}

// The fourth address has evil.test as its host: what stands before the @ is only a user name, so
// comparing the beginning of the text would let it pass.
test.each([
  ['a payment partner', 'https://pay.test/1'],
  ['our host without encryption', 'http://exchange.test/'],
  ['a host that only begins like ours', 'https://exchange.test.evil.test/'],
  ['a page that hides behind our name', 'https://exchange.test@evil.test/'],
  ['a page without an address', 'about:blank'],
])('%s hears nothing of keys, users and codes', async (_, from) => {
  const { hear } = open();
  const secret = jest.spyOn(touchIdKey, 'readTouchIdKey');
  await hear('CONFIRM_WITH_TOUCH_ID*1:{"userid":7,"message":"Pay"}', from);
  await hear('RETRIEVE_JSTORAGE*2:', from);
  // Both lists of calls are empty: the key isn't even read, and the page gets no answer at all,
  // not an empty one.
  expect([secret, say].map(({ mock }) => mock.calls)).toEqual([[], []]);
});

test('a finger gives a code, which only our domains hear', async () => {
  const { hear } = open();
  const read = jest.spyOn(touchIdKey, 'readTouchIdKey').mockResolvedValue('JBSWY3DPEHPK3PXP');
  // The wait below needs a timer that really fires.
  jest.useRealTimers();
  await hear('CONFIRM_WITH_TOUCH_ID*a-1:{"userid":7,"message":"Pay <b>5 BTC</b> to: linh"}');
  await new Promise(done => setTimeout(done, 50)); // the code's arithmetic is loaded with its first use
  // The answer repeats the head of the call, a-1 included, so that the page can match it. The
  // digits change with time, hence a pattern; the second argument carries the domains that may
  // hear it.
  expect(say.mock.lastCall).toEqual([
    expect.stringMatching(/^CONFIRM_WITH_TOUCH_ID\*a-1:\d{6}$/),
    expect.arrayContaining(domains),
  ]);
  // The tags are gone from the message, while its own colon survives, because hearPage cuts only
  // at the first one.
  expect(read).toHaveBeenCalledWith(7, 'Pay 5 BTC to: linh');
});

test('who cancels gets no answer; who has no key is told', async () => {
  const { hear } = open();
  const shown = jest.spyOn(ShellNativeServices, 'showAlert').mockImplementation();
  const read = jest.spyOn(touchIdKey, 'readTouchIdKey').mockRejectedValue(new BiometricError('CANCELLED'));
  expect(await hear('CONFIRM_WITH_TOUCH_ID*1:{"userid":7,"message":""}')).toBeUndefined();
  expect(shown).not.toHaveBeenCalled();

  // The same spy now finds no key. That is answered with nothing after the colon and an alert,
  // whereas the cancelled call above stayed silent on both sides.
  read.mockResolvedValue(undefined);
  expect(await hear('CONFIRM_WITH_TOUCH_ID*2:{"userid":7,"message":""}')).toBe('CONFIRM_WITH_TOUCH_ID*2:');
  expect(shown).toHaveBeenCalledWith(null, 'Missing TouchID Key');
});

// A rejection with a plain record passes its error on, an Error becomes an empty answer. In the
// last two cases the mock would hand out a token, so the empty answer shows that a bad provider or
// unreadable JSON yields none.
test.each([
  ['{"provider":"google"}', async () => ({ google_token: 'T' }), '{"google_token":"T"}'],
  ['{"provider":"apple"}', () => Promise.reject({ error: 'CANCELLED' }), '{"error":"CANCELLED"}'],
  ['{"provider":"facebook"}', () => Promise.reject(new Error('No network')), ''],
  ['{"provider":5}', async () => ({ google_token: 'never' }), ''],
  ['no record', async () => ({ google_token: 'never' }), ''],
])('signing in with another company: %s', async (payload, authSocial, answer) => {
  const { hear } = open();
  jest.spyOn(ShellNativeServices, 'authSocial').mockImplementation(authSocial as never);
  expect(await hear(`SOCIAL_AUTH*1:${payload}`)).toBe(`SOCIAL_AUTH*1:${answer}`);
});

test('markets are opened on the domain that answers, and a coin without one becomes the first', async () => {
  const { hear, app } = open();
  await hear(
    'SEND_MOBILE_SITES:{"btc":{"url":"https://blocked.test/btc","name":"Bitcoin"},"eth":{"url":"https://blocked.test","name":"Ether"}}',
  );
  // Only the host is exchanged: the path /btc stays, and the address without a path ends in a bare
  // slash.
  expect(app().mobileSites).toEqual({
    btc: { url: `${OURS}/btc`, name: 'Bitcoin' },
    eth: { url: `${OURS}/`, name: 'Ether' },
  });
});

test('the whole menu stands in its last entry, and a message that cannot be read changes nothing', async () => {
  const { hear, app } = open();
  await hear(
    'UPDATE_MENU_ITEMS:[{"id":1,"text":"Home"},{"hide":true,"consolidatedMenuItems":[{"id":2,"text":"Wallets","sref":"root.uniWallet","srefPayload":{"currency":"btc"}}]}]',
  );
  // Home, from the first entry, is left out, and the item's srefPayload has been written into its
  // sref as an argument.
  expect(app().menuItems).toEqual([expect.objectContaining({ id: 2, sref: 'root.uniWallet({"currency":"btc"})' })]);
  // Cut-off JSON makes JSON.parse throw; the one item from before has to remain.
  await hear('UPDATE_MENU_ITEMS:{');
  expect(app().menuItems).toHaveLength(1);
});

test('a reminder whose time has passed leaves the last one of its type', async () => {
  const { hear, app } = open();
  const plan = (time: number) =>
    hear(`SET_SCHEDULE_NOTIFICATION:{"type":"kovra","time":${time},"title":"Mine","body":""}`);
  const time = Date.now() + 60_000;
  // The first plan gets an id, the second none, as for a time that is over.
  jest
    .spyOn(ShellNativeServices, 'setScheduleNotification')
    .mockResolvedValueOnce('page-kovra')
    .mockResolvedValue(undefined);
  await plan(time);
  // One millisecond after the epoch, so long past. The entry must keep the time and id of the
  // first plan.
  await plan(1);
  expect(Object.values(app().scheduledNotifications)).toEqual([expect.objectContaining({ time, id: 'page-kovra' })]);
});

test('whoever signs out is reminded of nothing any more', async () => {
  const { hear, app } = open();
  jest.spyOn(ShellNativeServices, 'setScheduleNotification').mockResolvedValue('page-kovra');
  const cancelled = jest.spyOn(ShellNativeServices, 'cancelPlanned').mockResolvedValue(undefined);
  await hear(`SET_SCHEDULE_NOTIFICATION:{"type":"kovra","time":${Date.now() + 60_000},"title":"Mine","body":""}`);
  expect(Object.keys(app().scheduledNotifications)).toEqual(['kovra']);
  await hear('CANCEL_SCHEDULED_NOTIFICATIONS:');
  expect(app().scheduledNotifications).toEqual({}); // else the next look at the app would plan it again
  expect(cancelled).toHaveBeenCalledTimes(1);
});

test('a link that nothing on the phone opens can be copied', async () => {
  const { hear } = open();
  const copied = jest.spyOn(ShellNativeServices, 'copyToClipboard').mockResolvedValue(undefined as never);
  const asked = jest.spyOn(ShellNativeServices, 'showAlert').mockImplementation();
  jest.spyOn(ShellNativeServices, 'openURL').mockResolvedValue(false);
  await hear('OPEN_EXTERNAL_LINK:https://a.test/x:1');
  // The buttons are the third argument of showAlert. If no alert was shown, nothing is pressed and
  // the expectation below fails.
  asked.mock.lastCall?.[2]?.find(({ text }) => text === 'Copy')?.onPress?.();
  expect(copied).toHaveBeenCalledWith('https://a.test/x:1');
});
