/*
 * Runs the notification sagas and the slice in a real store against a prepared server, without any
 * screen. Each test begins with `start`, which logs in user 3 and waits for the first list, and
 * then sends actions, socket messages or news from another tab. What counts is what the selectors
 * say afterwards and, in places, what the server was asked. Several tests depend on the order in
 * which an answer and a new arrival come in.
 */
import { act, waitFor } from '@testing-library/react-native';
import { selectIsScreenLoading } from '@/core/app-state';
import { ScreenRefreshActions } from '@/core/app-state/actions';
import { appStateFeature } from '@/core/app-state/feature';
import { logOut, logUserIn, setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { selectCurrentUser } from '@/core/session/selectors';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { assignStore, createAppStore } from '@/core/store';
import { server } from '@/testing/server';
import { notificationsFeature, selectPendingNotificationCount } from '.';
import {
  fetchNotifications,
  markAllAsRead,
  markAllAsViewed,
  markAllNotificationsStatus,
  updateCounts,
} from './actions';
import type { UserNotification } from './records';
import { selectNotifications } from './slice';

const mockListeners: ((news: unknown) => void)[] = [];
/**
 * Plays the part of another tab: whatever is passed here reaches every listener that the stores
 * have registered.
 */
const mockHear = (news: unknown) => {
  for (const hear of mockListeners) hear(news);
};
// Jest lifts this call above the imports and lets the factory use outer variables whose names
// begin with `mock`. The array is touched only when `listen` is called, by which time it exists.
jest.mock('@/platform/otherTabs', () => ({
  otherTabs: { tell() {}, listen: (hear: (news: unknown) => void) => void mockListeners.push(hear) },
}));

const notification = (facts: Partial<UserNotification>): UserNotification => ({
  id: 1,
  status: 'pending',
  classification: 'trade',
  path: '/btc/vn/trades/T1',
  message: 'Your coin has arrived.',
  ...facts,
});

/** Linh has logged in and has been told of two things, one of which she has opened. */
async function start() {
  server.answers('/api/v1/notifications/', {
    notifications: [notification({ id: 7 }), notification({ id: 6, status: 'read' })],
    meta: { pending_count: 1 },
  });
  // The socket and session features are needed too: messages come in through the one, and the
  // other holds the user whose id is compared with the reader's.
  const features = [appStateFeature, sessionFeature, notificationsFeature, socketFeature];
  const { appStore } = createAppStore({ features, report: console.error });
  assignStore(appStore);
  appStore.dispatch(setCurrentUser({ id: 3, username: 'linh' }));
  appStore.dispatch(logUserIn());
  // The count starts at 0, so 1 can only come from the prepared list: from here on the first load
  // has arrived.
  await waitFor(() => expect(selectPendingNotificationCount(appStore.getState())).toBe(1));
  const arrives = (channel: string, event: string, facts: object) => {
    const data = { channel, event, ...facts };
    appStore.dispatch(socketMessageReceived({ eventFullName: `socket:${channel}:${event}`, data }));
  };
  return { store: appStore, arrives, statuses: () => selectNotifications(appStore.getState()).map(one => one.status) };
}

test('whoever looks at the list has seen it: only what arrives meanwhile stays new', async () => {
  const { store, arrives, statuses } = await start();
  server.answers('/api/v1/notifications/mark_all_as_viewed', true, { method: 'POST' });
  store.dispatch(markAllAsViewed());
  // 7 is the highest id in the list at the moment when it was looked at.
  await waitFor(() => expect(server.requests.at(-1)?.body).toEqual({ last_id: 7 }));
  // The saga has to note the count of 1 after the server's answer and before 8 arrives. Were 8
  // there earlier, it would pass for seen and the count would end at 0.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  arrives('3:user_notifications_3', 'new', notification({ id: 8 }));
  expect(selectPendingNotificationCount(store.getState())).toBe(2);
  // After the pause the saga takes the 1 that was seen from the 2 that are there, so 1 remains.
  // The timeout leaves ample room for that pause.
  await waitFor(() => expect(selectPendingNotificationCount(store.getState())).toBe(1), { timeout: 12_000 });
  expect(statuses()).toEqual(['pending', 'viewed', 'read']); // the new one stands on top

  server.answers('/api/v1/notifications/mark_all_as_read', true, { method: 'POST' });
  store.dispatch(markAllAsRead());
  // The saga has already taken 8 as its upper bound during the dispatch above, so 9 lies beyond it
  // and stays pending.
  arrives('3:user_notifications_3', 'new', notification({ id: 9 }));
  await waitFor(() => expect(statuses()).toEqual(['pending', 'read', 'read', 'read']));
});

test('what was seen in another tab is not new here either, unless somebody else reads there', async () => {
  const { store, statuses } = await start();
  const seenBy = (reader: number) => {
    // The same two actions that a tab sends after its list was viewed, with the id of the user who
    // is logged in there.
    mockHear({ reader, notifications: markAllNotificationsStatus({ status: 'viewed' }) });
    mockHear({ reader, notifications: updateCounts({ pendingNotificationCount: 0 }) });
  };
  // User 3 is logged in here, so news from reader 4 changes nothing. The same news from reader 3
  // clears the count and turns pending into viewed, while the entry that was read stays read.
  seenBy(4);
  expect([selectPendingNotificationCount(store.getState()), ...statuses()]).toEqual([1, 'pending', 'read']);
  seenBy(3);
  expect([selectPendingNotificationCount(store.getState()), ...statuses()]).toEqual([0, 'viewed', 'read']);
});

test('a list that arrives after the logout is for nobody', async () => {
  const { store, statuses } = await start();
  // The delay keeps the answer on its way while the logout happens.
  server.answers('/api/v1/notifications/', { notifications: [notification({})] }, { delay: 50 });
  store.dispatch(fetchNotifications());
  store.dispatch(logOut());
  // Waits longer than the answer takes, so that a late list would have had time to show up.
  await act(() => new Promise(resolve => setTimeout(resolve, 100)));
  expect(statuses()).toEqual([]);
});

// Each row is an event on the user's own channel with the facts it brings. The username is checked
// along with them, because the news must be merged into the user and not replace him.
test.each([
  ['phone_number_status_changed', { phone_number_status: 'verified', phone_number_verified: true }],
  ['basic_doc_status_changed', { basic_doc_status: 'verified', level: 1.5 }],
  ['doc_status_changed', { doc_status: 'rejected', level: 1 }],
])('a decision about the user shows at once: %s', async (event, facts) => {
  const { store, arrives } = await start();
  arrives('3:user_3', event, facts);
  expect(selectCurrentUser(store.getState())).toMatchObject({ username: 'linh', ...facts });
});

test('a list that cannot be loaded ends the spinner of the screen that was pulled down', async () => {
  const { store } = await start();
  // Sets the screen loading first; otherwise the expectation below would hold without the failed
  // load having ended anything.
  store.dispatch(ScreenRefreshActions.reload.request({ name: 'NEWS' }));
  server.isAway();
  store.dispatch(fetchNotifications({ refreshingScreen: 'NEWS' }));
  await waitFor(() => expect(selectIsScreenLoading(store.getState(), 'NEWS')).toBe(false));
  expect(store.getState().navbar).toMatchObject({ fetchingNotifications: false });
});
