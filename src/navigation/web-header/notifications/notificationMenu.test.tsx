/*
 * Follows the bell from its number to the opened panel, against a fake server and the real
 * notifications feature. One long test keeps the order that a user would meet: a count, opening, a
 * late arrival, then marking all as read.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { fetchNotifications, updateNewNotification } from '@/core/notifications/actions';
import { notificationsFeature } from '@/core/notifications/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { NotificationDropdown } from '.';

/**
 * The const assertion keeps status and classification as literal types instead of plain strings.
 */
const notification = (id: number, message: string) =>
  ({ id, message, status: 'pending', classification: 'trade', path: '/btc/vn/trades/T1', unix_time: 1 }) as const;

test('the bell tells how much is new, and opening it is to have seen it', async () => {
  // The pending_count of 1 is what the bell's name must end in, as in Notifications: 1.
  server.answers('/api/v1/notifications/', {
    notifications: [notification(7, 'Your coin has arrived.')],
    meta: { pending_count: 1, current_page: 1 },
  });
  server.answers('/api/v1/notifications/mark_all_as_viewed', true, { method: 'POST' });
  server.answers('/api/v1/notifications/mark_all_as_read', true, { method: 'POST' });
  // The location slice is needed because the panel's list asks which page is open.
  const { store } = renderApp(<NotificationDropdown />, notificationsFeature, { slices: [locationSlice] });
  act(() => void store.dispatch(fetchNotifications()));

  fireEvent.press(await screen.findByRole('button', { name: 'Notifications: 1' }));
  expect(await screen.findByText('Your coin has arrived.')).toBeOnTheScreen();
  // The name has lost its number, so opening the panel brought the count back to 0.
  expect(await screen.findByRole('button', { name: 'Notifications' })).toBeOnTheScreen();

  // This one comes through the store and not from the server's list, and it must land in front of
  // the older one.
  act(() => void store.dispatch(updateNewNotification(notification(8, 'Linh has paid.'))));
  expect(screen.getAllByTestId('notification-item-message').map(one => one.props.children)).toEqual([
    'Linh has paid.',
    'Your coin has arrived.',
  ]);

  fireEvent.press(screen.getByRole('button', { name: 'Mark all as read' }));
  // Two rows must turn read, the fetched one and the late arrival. It waits, as the change need
  // not show right after the press.
  await waitFor(() => expect(screen.getAllByTestId('notification-item read')).toHaveLength(2));
});
