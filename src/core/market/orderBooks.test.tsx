/*
 * Follows one order book through the market feature's routines, from subscribing to forgetting,
 * with the server's answers faked and `EventPool.orderBooks` read directly. The single test runs
 * two rounds on the same module state, so the first must end with every page gone before the
 * second starts.
 */
import { act, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import {
  fetchOrderBookPriceLevelStateChange,
  subscribeOrderBookPriceLevelStateChanges,
  unsubscribeOrderBookPriceLevelStateChanges,
} from './actions';
import { EventPool } from './EventPool';
import { marketFeature } from './feature';

const price = (one: string) => ({ btc_usdt: { priceLevels: [{ price: one, amount: '1' }] } });
const books = () => EventPool.orderBooks.getState();

test('order books are known as long as a page follows them; then their levels are forgotten', async () => {
  server.answers('/api/v1/order_books', { btc_usdt: '0.2' });
  server.answers('/api/v1/order_book_levels', price('64000'));
  const { store } = renderApp(<Text />, marketFeature);
  const open = () => {
    store.dispatch(subscribeOrderBookPriceLevelStateChanges());
    store.dispatch(fetchOrderBookPriceLevelStateChange());
  };
  const leave = () => store.dispatch(unsubscribeOrderBookPriceLevelStateChanges());
  open();
  open();
  expect(books().hasAll).toBe(false);
  await waitFor(() => expect(books()).toEqual({ hasAll: true, states: price('64000') }));
  leave();
  // Two pages had opened, so one follower of btc_usdt is left and the levels stay.
  expect(books().hasAll).toBe(true);
  leave();
  expect(books()).toEqual({ hasAll: false, states: {} });

  // What a page had asked for comes after it was left: that is no market to quote in.
  server.answers('/api/v1/order_book_levels', price('58000'), { delay: 20 });
  open();
  leave();
  // 50 ms outlast the answer's delay of 20 ms, so the check sees the state after the late levels
  // came.
  await act(() => new Promise(resolve => setTimeout(resolve, 50)));
  expect(books().hasAll).toBe(false);
});
