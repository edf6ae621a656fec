/*
 * Tests the block of open orders together with its store, sagas and requests, against a server
 * whose answers each test sets. open prepares the market and the list, renders, signs a user in
 * and waits for the heading. The tests then send live messages through hear, dispatch actions or
 * press buttons, and read the result from the rows on screen.
 */
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { setSwapOrdersToEventPool } from '@/core/market';
import { useIsLoggedIn } from '@/core/session';
import { setCurrentUser } from '@/core/session/actions';
import { sessionFeature } from '@/core/session/feature';
import { messagesMissed, socketMessageReceived } from '@/core/socket';
import { socketFeature } from '@/core/socket/feature';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import { openSwapMarket } from '@/testing/swapMarket';
import { exampleOrder } from '../example';
import { swapItemFeature } from '../item';
import type { SwapOrder } from '../records';
import { swapOpeningOrdersFeature } from './feature';
import { OpenSwapOrders } from './OpenSwapOrders';

/**
 * Like the real container it draws nothing until somebody is signed in, but without loading the
 * code later.
 */
const OwnOrders = () => useIsLoggedIn() && <OpenSwapOrders />;
const LIST = '/api/v1/swap_orders';
const features = [sessionFeature, socketFeature, swapOpeningOrdersFeature, swapItemFeature];

/**
 * The event pool is reached by plain calls and not through the store that renderApp returns, so it
 * is set anew for each test before anything is drawn.
 */
async function open(...orders: SwapOrder[]) {
  setSwapOrdersToEventPool();
  openSwapMarket();
  server.answers(LIST, { swap_orders: orders, meta: {} });
  const { store } = renderApp(<OwnOrders />, ...features);
  act(() => void store.dispatch(setCurrentUser({ id: 3, username: 'linh' })));
  await screen.findByRole('heading', { name: 'Open orders' });
  const hear = (order: SwapOrder) => {
    // The 3 in the channel and in the event name is the id of the user signed in above.
    const data = { channel: '3:swap_orders', event: 'update', ...order };
    act(() => void store.dispatch(socketMessageReceived({ eventFullName: 'socket:3:swap_orders:update', data })));
  };
  return { store, hear };
}
/**
 * The refs from top to bottom: "swap-order-BOOK1" gives BOOK1. With no rows it is an empty array,
 * not an error.
 */
const listed = () => screen.queryAllByTestId(/^swap-order-/).map(one => one.props.testID.replace('swap-order-', ''));

test('a new order stands on top; an old one that somebody follows is no open order', async () => {
  const { hear } = await open();
  expect(await screen.findByText('Nothing here yet')).toBeOnTheScreen();
  // The list does not know this order and it has ended, so the saga drops it.
  hear(exampleOrder({ ref: 'BOOK0', status: 'filled', is_followed: true }));
  expect(listed()).toEqual([]);

  hear(exampleOrder());
  // It goes on top only because it is not older than the first one in the list.
  hear(exampleOrder({ ref: 'AMM2', is_amm_order: true, created_at_timestamp: 1_700_000_001 }));
  expect(listed()).toEqual(['AMM2', 'BOOK1']);
  // BOOK1 is known by now, so this news gets through although the order is no longer open: the row
  // keeps its place and only its text changes.
  hear(exampleOrder({ status: 'cancelled' }));
  expect(listed()).toEqual(['AMM2', 'BOOK1']);
  expect(screen.getByTestId('swap-order-BOOK1')).toHaveTextContent(/Cancelled/);
});

test.each(['partial_filled', 'cancelled'] as const)(
  'a part of an order stands beside what that part brought: %s',
  async status => {
    // Both cases are told by filled_amount, so 0.25 BTC stands beside 14,962.50 USDT and not the
    // whole source amount.
    await open(exampleOrder({ status, filled_amount: '0.25', destination_amount: '14962.5' }));
    expect(await screen.findByTestId('swap-order-BOOK1')).toHaveTextContent(/^0\.25000000 BTC.*14,962\.50 USDT/);
  },
);

test('after a cut line the list is right again by itself', async () => {
  const { store } = await open(exampleOrder());
  await waitFor(() => expect(listed()).toEqual(['BOOK1']));
  // The answer is changed before the messages are reported missed, so only a new load can bring
  // BOOK2. That BOOK1 goes shows that a load replaces the list and does not add to it.
  server.answers(LIST, { swap_orders: [exampleOrder({ ref: 'BOOK2' })], meta: {} });
  act(() => void store.dispatch(messagesMissed()));
  await waitFor(() => expect(listed()).toEqual(['BOOK2']));
});

test.each([
  ['instant_orders', {}],
  ['limit_orders', { is_amm_order: true }],
])('an order that waits for its price is stopped among the %s, and the server says why not', async (list, facts) => {
  const notices: unknown[] = [];
  setToaster({ show: text => void notices.push(text), hide: () => {} });
  await open(exampleOrder(facts));
  server.refuses(`/api/v1/${list}/BOOK1/stop`, "It's too late.", { method: 'PUT' });
  fireEvent.press(await screen.findByRole('button', { name: 'Cancel order' }));
  // The button in the dialog has the same name as the one that opened it, so the search is kept
  // within the dialog.
  fireEvent.press(within(screen.getByTestId('modal-dialog-action')).getByRole('button', { name: 'Cancel order' }));
  await waitFor(() => expect(notices).toEqual(["It's too late."]));
  // By its key a lost answer can be asked after.
  const sent = server.requests.find(({ method }) => method === 'PUT');
  expect(sent?.body).toEqual({ request_key: expect.any(String) });
  // The toaster is set outside the store, so it is taken away again for whatever runs next.
  setToaster(undefined);
});
