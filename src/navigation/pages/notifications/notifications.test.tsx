/*
 * Renders the page with its store feature against a fake server and follows two paths: a new
 * notification that is pressed, and a list that fails to load. The answers are registered before
 * rendering, because the page starts to load by itself.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { notificationsFeature } from '@/core/notifications/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import NotificationsPage from './NotificationsPage';

test('what is new stands out until it is opened', async () => {
  // The time is in seconds: 180 of them before now is what the row must show as 3 minutes.
  const facts = { classification: 'trade', path: '/btc/vn/trades/T1', unix_time: Date.now() / 1000 - 180 };
  server.answers('/api/v1/notifications/', {
    notifications: [{ ...facts, id: 7, status: 'pending', message: 'Your coin has arrived.' }],
    meta: { pending_count: 1, current_page: 1, total_pages: 1 },
  });
  // One request goes out when the list loads, the other when notification 7 is pressed.
  for (const change of ['mark_all_as_viewed', '7/mark_as_read'])
    server.answers(`/api/v1/notifications/${change}`, true, { method: 'POST' });
  renderApp(<NotificationsPage />, notificationsFeature, { slices: [locationSlice] });

  fireEvent.press(await screen.findByText('Your coin has arrived.'), { nativeEvent: {} });
  expect(screen.getByText('3 minutes ago')).toBeOnTheScreen();
  expect(screen.getByTestId('notification-item read')).toBeOnTheScreen();
  // The row is already read on the screen while its request may still be under way, hence the
  // wait.
  await waitFor(() => expect(server.requests.map(one => one.path)).toContain('/api/v1/notifications/7/mark_as_read'));
});

test('a list that could not be loaded says so, and not that there is nothing', async () => {
  server.refuses('/api/v1/notifications/', 'Away', { status: 500 });
  server.answers('/api/v1/notifications/mark_all_as_viewed', true, { method: 'POST' });
  renderApp(<NotificationsPage />, notificationsFeature, { slices: [locationSlice] });

  expect(await screen.findByText(/couldn't load/)).toBeOnTheScreen();
  // Checked after the error has appeared: during loading the text would be missing anyway.
  expect(screen.queryByText(/Nothing yet/)).toBeNull();
});
