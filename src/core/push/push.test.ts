/*
 * Drives the push code against a mocked notification platform and reads from the recorded calls
 * what the phone would have been told to show. The first tests call the message handlers directly,
 * the next ones go through registration, scheduling and reminders, and the last runs the feature
 * in a real store. Handlers that the code registers with the platform are taken from the mocks and
 * called by hand, as the phone would.
 */
import { NativeAppActions } from '@/core/app-state/actions';
import { stateGo } from '@/core/location/actions';
import { createAppStore } from '@/core/store';
import * as phone from '@/platform/notifications';
import type { PushMessage } from '@/platform/records';
import { initFirebase, listenFcmMessage, planReminder, scheduleNotification } from '.';
import { pushFeature } from './feature';
import { fcmMessageCallback, onMessageReceived } from './messages';

// Giving back the id that was asked for lets the tests see which channel a notification ended up
// on.
jest.mock('@/platform/notifications', () => ({
  createChannel: jest.fn(async ({ id }) => id),
  displayNotification: jest.fn(async () => {}),
  listenMessages: jest.fn(),
  listenSilentMessages: jest.fn(),
  listenOpened: jest.fn(),
  readInitialMessage: jest.fn(async () => ({ data: { path: '/first' } })),
}));
jest.mock('@/platform/supportMessenger', () => ({ handleIntercomPushMessage: jest.fn() }));

const display = jest.mocked(phone.displayNotification);
const shown = () => display.mock.calls.map(([{ title, body, android }]) => [title, body, android.channelId]);
beforeEach(() => display.mockClear());

test.each<[string, PushMessage, string, string]>([
  ['a text in the data alone', { data: { message: 'Paid' } }, '', 'Paid'],
  ['no text at all', {}, '', 'You have a notification'],
  [
    'a notification inside the data',
    { data: { notification: '{"title":"Trade","body":"Paid"}' }, notification: { title: 'Other', body: 'Other' } },
    'Trade',
    'Paid',
  ],
])('before the app has started a message with %s is shown', async (_, message, title, body) => {
  await onMessageReceived(message);
  // The channel is "default" because, off iOS, the handler replaces the general channel that
  // createNotification had filled in.
  expect(shown()).toEqual([[title, body, 'default']]);
});

test.each<[string, PushMessage, string[][]]>([
  [
    'its notification before its data',
    { data: { title: 'Other', body: 'Other' }, notification: { title: 'Trade', body: 'Paid' } },
    [['Trade', 'Paid', 'vantorix-general']],
  ],
  ['its data when it has no notification', { data: { message: 'Paid' } }, [['', 'Paid', 'vantorix-general']]],
  ['nothing when it is for the support messenger', { data: { receiver: 'intercom_sdk', message: 'Hi' } }, []],
])('in the open app a message shows %s', async (_, message, expected) => {
  await fcmMessageCallback(message);
  expect(shown()).toEqual(expected);
});

test('a message is shown once although the start and the open app both listen', async () => {
  initFirebase();
  listenFcmMessage();
  // The second registration only swaps the handler behind one platform listener. Two listeners
  // would show the message twice, and the start's handler would have put it on "default".
  for (const [handler] of jest.mocked(phone.listenMessages).mock.calls) handler({ data: { message: 'Paid' } });
  // The listener drops its handler's promise, so there is nothing to await but a tick.
  await new Promise(process.nextTick);
  expect(shown()).toEqual([['', 'Paid', 'vantorix-general']]);
});

test('a reminder waits for its time and brings back where it leads', async () => {
  const data = { sref: 'root.landing({"mode":"kovra"})' };
  await scheduleNotification(5000, 'Mine', 'It is time', data);
  expect(display).toHaveBeenCalledWith(
    expect.objectContaining({ title: 'Mine', data, remote: false }),
    expect.objectContaining({ timestamp: 5000, alarmManager: { allowWhileIdle: true } }),
  );
  // Without an id the key has to be absent, not merely undefined.
  expect(display.mock.lastCall?.[0]).not.toHaveProperty('id');
});

test('who goes away and comes back is reminded once', async () => {
  const time = Date.now() + 5000;
  // The time lies ahead because a past one plans nothing. Both "kovra" reminders get the id
  // "page-kovra", the third "page-other".
  for (const type of ['kovra', 'kovra', 'other']) await planReminder({ type, time, title: 'Mine' });
  const [first, second, other] = display.mock.calls.map(([{ id }]) => id);
  expect(second).toBe(first);
  expect(other).not.toBe(first);
});

test('the notification that starts the app leads on from the home page, later ones at once', async () => {
  const seen: unknown[] = [];
  const { appStore } = createAppStore({
    features: [pushFeature],
    report: jest.fn(),
    middlewares: [
      () => next => action => {
        if ((action as { type: string }).type === NativeAppActions.openAppFromNotification.type) seen.push(action);
        return next(action);
      },
    ],
  });
  appStore.dispatch(NativeAppActions.startApp());
  // Gives the routine time to load the messages module and read the first message, which must
  // still wait for the move to the home page.
  await new Promise(setImmediate);
  expect(seen).toEqual([]);
  appStore.dispatch(stateGo({ type: 'root.landing' }));
  await new Promise(setImmediate);
  // The last handler given to listenOpened feeds the routine's channel.
  jest.mocked(phone.listenOpened).mock.lastCall?.[0]({ data: { path: '/second' } });
  expect(seen).toMatchObject([{ payload: { data: { path: '/first' } } }, { payload: { data: { path: '/second' } } }]);
});
