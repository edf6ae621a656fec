/*
 * Runs the swap feature in a store against the test server and checks what reaches the state, the
 * requests and the callbacks. `open` gives each test a store of its own, and `until` polls it
 * because answers come in later than the dispatch. Delays on the server keep a request on its way
 * while a test presses again, logs out or asks for another pair.
 */
import { type Action, assignStore, createAppStore, reinitializeReducers } from '@/core/store';
import { server } from '@/testing/server';
import {
  selectSwapCreateError,
  selectSwapCreating,
  selectSwapIsProcessing,
  swapCreateFeature,
  swapCreateSlice,
} from '.';
import { createSwap, createSwapAmm, createSwapAmmLimit, fetchPriceData, resetCreateSwapResult } from './actions';

const pair = { source_coin: 'btc', destination_coin: 'usdt', source_amount: '0.1' };
const order = { ...pair, estimated_destination_amount: '4985', voucher_code: null };
const placed = (status: string) => ({ ref: 'AMM1', status });

function open() {
  const { appStore: store } = createAppStore({ features: [swapCreateFeature], report: () => {} });
  assignStore(store);
  const state = () => swapCreateSlice.select(store.getState());
  // Has no limit of its own: a state that never comes about ends in the time limit of the test
  // runner.
  const until = async (isTrue: () => boolean) => {
    while (!isTrue()) await new Promise(resolve => setTimeout(resolve, 5));
  };
  return { store, state, until };
}
/**
 * Requests that ask after the outcome of an order are left out, so that what remains counts the
 * orders themselves.
 */
const sent = () => server.requests.filter(({ path }) => !path.endsWith('/outcome'));

test('however often it is pressed, a swap is placed once; its outcome reaches who waits for it', async () => {
  // The 20 ms keep the first order on its way while the next two presses come, which is when
  // `takeLeading` drops them.
  server.answers('/api/v1/amm_orders', placed('pending'), { method: 'POST', delay: 20 });
  const { store, state, until } = open();
  const afterSuccess = jest.fn();
  store.dispatch(createSwapAmm({ ...order, afterSuccess }));
  expect(selectSwapCreating(store.getState())).toBe(true);
  store.dispatch(createSwapAmm({ ...order, afterSuccess }));
  store.dispatch(createSwap({ ...pair, order_type: 'market' }));
  await until(() => state().swap !== null);
  // A single body, that of the first press: its callback is gone and a `request_key` has been
  // added.
  expect(sent().map(({ body }) => body)).toEqual([{ ...order, request_key: expect.any(String) }]);
  expect(afterSuccess.mock.calls).toEqual([[{ swapRef: 'AMM1' }]]);
});

test.each([
  ['placing', true],
  ['executing', true],
  ['filled', false],
])('after a swap that comes back as "%s" the next one can be placed', async (status, isProcessing) => {
  server.answers('/api/v1/instant_orders', placed(status), { method: 'POST' });
  const { store, state, until } = open();
  store.dispatch(createSwap({ ...pair, order_type: 'market' }));
  await until(() => state().swap !== null);
  // The slice keeps `creating` true after a success; the selector turns false because there is a
  // swap by now.
  expect(selectSwapCreating(store.getState())).toBe(false);
  expect(selectSwapIsProcessing(store.getState())).toBe(isProcessing);
  store.dispatch(resetCreateSwapResult());
  expect(state()).toEqual({ swap: null, creating: false, error: null });
});

test('a refused order says why, until the next one is placed', async () => {
  server.refuses('/api/v1/limit_orders', 'The price has changed.', { method: 'POST' });
  const { store, until } = open();
  const error = () => selectSwapCreateError(store.getState());
  const afterFailure = jest.fn();
  const limit = { ...order, limit_price: '50000', afterFailure };
  store.dispatch(createSwapAmmLimit(limit));
  await until(() => error() !== null);
  expect(error()).toBe('The price has changed.');
  expect(selectSwapCreating(store.getState())).toBe(false);
  expect(afterFailure.mock.calls).toEqual([[{ error: 'The price has changed.' }]]);
  // The reducer runs within the dispatch, so the error is gone before the server can refuse again.
  store.dispatch(createSwapAmmLimit(limit));
  expect(error()).toBeNull();
});

test('a swap whose answer got lost is asked after, and never placed again', async () => {
  server.answers('/api/v1/amm_orders', 'Bad gateway', { method: 'POST', status: 502 });
  const { store, state, until } = open();
  const ask = globalThis.fetch;
  // The path of the question is taken from the request itself, and the answer is set up under it
  // just before the request goes on.
  globalThis.fetch = ((address: string, init: RequestInit) => {
    const path = String(address).replace('https://exchange.test', '');
    if (path.endsWith('/outcome')) server.answers(path, { answer: placed('pending') }, { method: 'POST' });
    return ask(address, init);
  }) as typeof fetch;
  store.dispatch(createSwapAmm(order));
  await until(() => state().swap !== null);
  expect(state()).toMatchObject({ swap: { ref: 'AMM1' }, error: null });
  expect(sent()).toHaveLength(1);
});

test('who comes after a logout hears nothing of the swap that was on its way', async () => {
  server.answers('/api/v1/amm_orders', placed('placing'), { method: 'POST', delay: 20 });
  const { store, state } = open();
  store.dispatch(createSwapAmm(order));
  store.dispatch(reinitializeReducers() as Action);
  // Twice the delay of the answer, so that a late one would have shown in the state.
  await new Promise(resolve => setTimeout(resolve, 40));
  expect(state()).toEqual({ swap: null, creating: false, error: null });
});

test('the chart shows the pair that was asked for last, and nothing after a load that failed', async () => {
  const path = '/api/v1/tickers/price_data';
  const ask = (token0: string) => fetchPriceData({ token0, token1: 'usdt', timeWindow: 'day' });
  const { store, state, until } = open();
  // The older request is the slower one. If it were not cancelled, its '1' would come in last and
  // replace the '2'.
  server.answers(path, { open_price: '1' }, { delay: 20 });
  store.dispatch(ask('btc'));
  server.answers(path, { open_price: '2' });
  store.dispatch(ask('eth'));
  await new Promise(resolve => setTimeout(resolve, 40));
  expect(state().priceData).toEqual({ open_price: '2' });
  expect(server.requests[0]?.path).toBe(`${path}?token0=btc&token1=usdt&time_window=day`);

  server.refuses(path, 'Away.');
  store.dispatch(ask('btc'));
  // Read right after the dispatch, before the refusal can arrive and turn it into null.
  expect(state().priceData).toBeUndefined(); // that of another pair
  await until(() => state().priceData === null);
});
