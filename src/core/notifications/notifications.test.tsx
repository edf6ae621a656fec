/*
 * Renders the list with its feature against a prepared server, to check what a user sees and what
 * a press sends. The component starts the load itself when it is mounted, so the answers have to
 * be prepared before `renderApp`.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { NotificationList, notificationsFeature, selectPendingCount } from '.';
import type { UserNotification } from './records';

const notification = (facts: Partial<UserNotification>): UserNotification => ({
  id: 1,
  status: 'pending',
  classification: 'trade',
  path: '/btc/vn/trades/T1',
  message: 'Your coin has arrived.',
  ...facts,
});

test('what is new is listed, counted, and read when pressed', async () => {
  server.answers('/api/v1/notifications/', {
    notifications: [notification({ id: 7 }), notification({ id: 6, message: 'Welcome.', status: 'read' })],
    meta: { pending_count: 1 },
  });
  server.answers('/api/v1/notifications/7/mark_as_read', true, { method: 'POST' });
  const { store } = renderApp(<NotificationList />, notificationsFeature);

  fireEvent.press(await screen.findByText('Your coin has arrived.'));

  expect(selectPendingCount(store.getState())).toBe(1);
  // The load was a request as well, so the last one is looked at, and it is waited for because a
  // saga sends it.
  await waitFor(() => expect(server.requests.at(-1)?.path).toBe('/api/v1/notifications/7/mark_as_read'));
});

test('a list that cannot be loaded ends its spinner', async () => {
  server.isAway();
  renderApp(<NotificationList />, notificationsFeature);
  // No entries come from a failed load, so the indicator can go only when the loading state ends.
  await waitFor(() => expect(screen.queryByLabelText('Loading')).toBeNull());
});
