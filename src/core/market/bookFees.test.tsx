/*
 * Checks that three actions sent in one go, as by a page that opens, share one request for the
 * table of order books.
 */
import { act } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import {
  fetchOrderBookPriceLevelStateChange,
  fetchOrderBooks,
  subscribeOrderBookPriceLevelStateChanges,
} from './actions';
import { marketFeature } from './feature';

test('a page that opens asks for the table of the order books once', async () => {
  // The delay keeps the first answer on its way while the other actions run; they must find that
  // promise and not ask again.
  server.answers('/api/v1/order_books', { btc_usdt: '0.2' }, { delay: 10 });
  server.answers('/api/v1/order_book_levels', { btc_usdt: { priceLevels: [] } });
  const { store } = renderApp(<Text />, marketFeature);
  store.dispatch(fetchOrderBooks());
  store.dispatch(subscribeOrderBookPriceLevelStateChanges());
  store.dispatch(fetchOrderBookPriceLevelStateChange());
  // 40 ms outlast the delay of 10, so a second request would be counted.
  await act(() => new Promise(resolve => setTimeout(resolve, 40)));
  expect(server.requests.map(({ path }) => path)).toEqual(['/api/v1/order_books', '/api/v1/order_book_levels']);
});
