/*
 * Tests the history page with its real features against a fake server and made-up socket messages.
 * `open` renders the page, logs a user in and returns a function that delivers news of an order.
 * The tests then compare the refs on screen, in their order, after tab changes, news and follow
 * requests.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { locationSlice } from '@/core/location';
import { setSwapHistoryOrdersToEventPool } from '@/core/market';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import { exampleOrder } from '../example';
import type { SwapOrder } from '../records';
import SwapHistoryPage, { features } from '.';

const LIST = '/api/v1/swap_orders';
const meta = { current_page: 1, total_pages: 1, per_page: 10 };
/**
 * Prepares the answer for one tab. The address has no coins in it, since no pair is chosen.
 */
const lists = (tab: string, ...swap_orders: SwapOrder[]) =>
  server.answers(`${LIST}?tab_status=${tab}&page=1&per_page=10`, { swap_orders, meta });

/**
 * Mounts the page only once the user is logged in, as `open` does after rendering.
 */
const OwnHistory = () => useIsLoggedIn() && <SwapHistoryPage />;
function open() {
  openSwapMarket();
  server.answers('/api/v1/amm_pools', { amm_pools: [] });
  server.answers('/api/v1/accumulated_price_ladders', {});
  // The pool lives outside the store, so orders of an earlier test would otherwise still be there.
  setSwapHistoryOrdersToEventPool();
  const { store } = renderApp(
    <OwnHistory />,
    sessionFeature,
    socketFeature,
    { slices: [locationSlice] },
    ...(features ?? []),
  );
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  return (order: SwapOrder) => {
    const data = { channel: '3:swap_orders', event: 'update', ...order };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:swap_orders:update', data })));
  };
}
const listed = () => screen.queryAllByTestId(/^swap-order-/).map(one => one.props.testID.replace('swap-order-', ''));
const choose = (name: string) => fireEvent.press(screen.getByRole('tab', { name }));

const done = exampleOrder({ ref: 'BOOK1', status: 'filled', destination_amount: '30000', filled_at_timestamp: 1 });
const later = { created_at_timestamp: done.created_at_timestamp + 1 };

test('each tab holds its own orders, also when the news are of others', async () => {
  lists('opening', exampleOrder({ ref: 'BOOK2' }));
  lists('closed', done);
  const hear = open();
  await waitFor(() => expect(listed()).toEqual(['BOOK2']));
  choose('Closed');
  // Checked without waiting: the old tab's orders must go at once, before the new answer arrives.
  expect(listed()).toEqual([]);
  await waitFor(() => expect(listed()).toEqual(['BOOK1']));

  // Still open, so it does not belong in the closed tab, however new it is.
  hear(exampleOrder({ ref: 'BOOK3', ...later }));
  expect(listed()).toEqual(['BOOK1']);
  // One second newer than BOOK1, so it goes on top without a request.
  hear({ ...done, ref: 'BOOK4', ...later });
  expect(listed()).toEqual(['BOOK4', 'BOOK1']);
  // BOOK4 is left out on purpose: its disappearance shows that the list came from the server
  // again.
  lists('closed', { ...done, ...later }, { ...done, ref: 'BOOK0', created_at_timestamp: 5 });
  // Created at 5, far older than the newest listed order, so its place has to be fetched.
  hear({ ...done, ref: 'BOOK0', created_at_timestamp: 5 });
  await waitFor(() => expect(listed()).toEqual(['BOOK1', 'BOOK0']));
});

test('what is no longer followed leaves its tab; a follow that failed is taken back', async () => {
  lists('opening');
  lists('followed', { ...done, is_followed: true }, { ...done, ref: 'BOOK0', is_followed: true });
  const hear = open();
  choose('Followed');
  await waitFor(() => expect(listed()).toEqual(['BOOK1', 'BOOK0']));
  const box = () => screen.getAllByRole('checkbox', { name: 'Follow' })[0];
  // The box is unticked at once and ticked again when the refusal arrives.
  server.refuses(`${LIST}/BOOK1/unfollow`, 'no', { method: 'PUT' });
  fireEvent.press(box());
  expect(box()).not.toBeChecked();
  await waitFor(() => expect(box()).toBeChecked());

  // The news may come before the answer.
  server.answers(`${LIST}/BOOK1/unfollow`, true, { method: 'PUT', delay: 20 });
  // Two words, so two presses. The second must be ignored while the first is under way, or the box
  // would be ticked again.
  for (const _ of 'double tap'.split(' ')) fireEvent.press(box());
  expect(box()).not.toBeChecked();
  // This arrives before the delayed answer, and the changed `is_followed` takes the order out of
  // the followed tab.
  hear({ ...done, is_followed: false });
  expect(listed()).toEqual(['BOOK0']);
});
