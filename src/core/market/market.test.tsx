/*
 * Runs the market's handlers, selectors and routines against a test server. The first tests call
 * the handlers directly and read the results back; the later ones draw an app with a feature and
 * dispatch actions, so that the routines do the work. `EventPool` is one object for the whole
 * file: what a test writes there is still there for the next, unless something resets it.
 */
import { act, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setEnvConfig } from '@/core/env/globals';
import { messagesMissed, socketClient } from '@/core/socket';
import { reinitializeReducers } from '@/core/store';
import { setToaster } from '@/core/toast';
import { renderApp } from '@/testing/renderApp';
import { server } from '@/testing/server';
import {
  EventPool,
  getExchangeReference,
  handleAccumulatedPriceLaddersUpdate,
  handleAdsRatesUpdate,
  handleAmmPoolsUpdate,
  handleExchangeRateUpdate,
  handleOrderBookPriceLevelStatesUpdate,
  handleSwapHistoryOrdersUpdate,
  handleSwapOrderUpdate,
  offerPriceSlice,
  orderBookSlice,
  selectAccumulatedPriceLadderByPair,
  selectAdsRate,
  selectAmmExchangeRates,
  selectAmmPoolsFromEventPool,
  setSwapHistoryOrdersToEventPool,
  setSwapOrdersToEventPool,
  useExchangeRate,
} from '.';
import {
  fetchAmmPoolStates,
  fetchOrderBooks,
  initAdsRates,
  setAdsRates,
  subscribeAccumulatedPriceLadderChanges,
  subscribeAmmPoolStateChanges,
  subscribeOrderBookPriceLevelStateChanges,
  unsubscribeAccumulatedPriceLadderChanges,
  unsubscribeAmmPoolStateChanges,
} from './actions';
import { marketFeature } from './feature';
import { ratesFeature } from './ratesFeature';

// Set anew each time because the last test moves to another country. The two rate addresses answer
// with empty tables, so a test that starts the rates gets no figures from them.
beforeEach(() => {
  setEnvConfig({ serverEnv: { current_country: 'vn', coin_currency: 'btc', current_currency: 'vnd' } });
  server.answers('/api/v1/rates/exchange', {});
  server.answers('/api/v1/rates/ads', {});
});

test('a price on screen follows the market within three seconds', () => {
  // Must come before the price is drawn: an interval that is already running on the real clock
  // would not obey `advanceTimersByTime`.
  jest.useFakeTimers();
  const Price = () => <Text>{useExchangeRate('btc')}</Text>;
  handleExchangeRateUpdate({ exchange_rates: { binance_BTCUSD: '64000' } });
  renderApp(<Price />);
  expect(screen.getByText('64000')).toBeOnTheScreen();

  handleExchangeRateUpdate({ exchange_rates: { binance_BTCUSD: '64001' } });
  // The new rate alone draws nothing; the screen looks again when the timer fires, and 3000 ms is
  // the longest interval that `everyMoment` uses.
  act(() => jest.advanceTimersByTime(3000));
  expect(screen.getByText('64001')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('rates are found by coin, country and side', () => {
  expect(getExchangeReference('usdt')).toBe('usdt_USDTUSD');
  expect(getExchangeReference('eth')).toBe('binance_ETHUSD');
  handleAdsRatesUpdate({ channel: 'vnd_ads_rates', currency: 'VND', vn: { btc_bid: '1', btc_ask: '2' } });
  // This message names only eth, yet btc keeps "1" and "2" below: rates are merged within a
  // country, not replaced.
  handleAdsRatesUpdate({ vn: { eth_bid: '3' } });
  // Without arguments the answer is the bid for btc in "vn", the coin and country set in
  // `beforeEach`.
  expect(selectAdsRate()).toBe('1');
  expect(selectAdsRate('vn', 'btc', 'ask')).toBe('2');
  expect(selectAdsRate('vn', 'eth', 'bid')).toBe('3');
  expect(selectAdsRate('ng', 'btc', 'bid')).toBeUndefined();
});

test('a ladder message tells all about its pair: a side that it lacks is gone', () => {
  const step = { amount: '1', price: '2', valuation: '2' };
  handleAccumulatedPriceLaddersUpdate({ pair: 'btcusdt', asks: [step], bids: [step] });
  handleAccumulatedPriceLaddersUpdate({ pair: 'btcusdt', bids: [step] });
  // With neither side the message changes nothing: the bids of the second message stay, and the
  // asks that it removed do not come back.
  handleAccumulatedPriceLaddersUpdate({ pair: 'btcusdt' });
  expect(selectAccumulatedPriceLadderByPair('btcusdt')).toMatchObject({ asks: undefined, bids: [step] });
  expect(selectAccumulatedPriceLadderByPair('ethusdt')).toBeNull();
});

test('readers of order books and pools are told only of what changed', () => {
  const told = jest.fn();
  EventPool.orderBooks.subscribe(told);
  EventPool.ammPools.subscribe(told);
  // Both rounds send equal content in new objects, so a comparison by identity would not be enough
  // to notice that nothing changed.
  for (let times = 0; times < 2; times += 1) {
    handleOrderBookPriceLevelStatesUpdate({ btc_usdt: { priceLevels: [{ price: '64000', amount: '1' }] } });
    handleAmmPoolsUpdate({ poolState: { id: 7, token0: 'btc', token1: 'usdt' } });
  }
  // One call for each of the two stores, both from the first round; without the comparison there
  // would be four.
  expect(told).toHaveBeenCalledTimes(2);
  // The id arrives as the number 7 and is listed as the text "7".
  expect(EventPool.ammPools.getState()).toMatchObject({ ids: ['7'], states: { 7: { token0: 'btc' } } });
});

/**
 * `Date.UTC` counts months from zero, so 2 is March, as in "2026-03" below. Noon keeps even the
 * first day inside March in every time zone, and the division turns milliseconds into seconds.
 */
const order = (ref: string, day: number) => ({ ref, created_at_timestamp: Date.UTC(2026, 2, day, 12) / 1000 });
/**
 * Builds what the setters take: references and timestamps share their index, and `swaps` finds an
 * order by its reference.
 */
const page = (...orders: ReturnType<typeof order>[]) => ({
  swapRefs: orders.map(one => one.ref),
  swapTimestamps: orders.map(one => one.created_at_timestamp),
  swaps: Object.fromEntries(orders.map(one => [one.ref, one])),
});

test('open swap orders run from the oldest, past ones from the newest', () => {
  // Given newest first, days 3 and 2. The open orders turn this round to b, c, and the order of
  // day 4 then goes to the end.
  const given = page(order('c', 3), order('b', 2));
  setSwapOrdersToEventPool(given);
  handleSwapOrderUpdate(order('d', 4));
  handleSwapOrderUpdate(order('a', 1)); // older than what is shown: kept, not listed
  expect(EventPool.openSwaps.getState().swapRefs).toEqual(['b', 'c', 'd']);
  expect(EventPool.openSwaps.getState().swaps).toHaveProperty('a');
  // The reversal must work on a copy, since the same `given` is used again for the history.
  expect(given.swapRefs).toEqual(['c', 'b']);

  setSwapHistoryOrdersToEventPool(given, 'followed');
  handleSwapHistoryOrdersUpdate(order('d', 4));
  handleSwapHistoryOrdersUpdate(order('a', 1));
  // An order that is no longer followed stays in `swapRefs` but leaves the groups by month:
  // "2026-03" keeps d and b, without c. Order a, older than the oldest one shown, is in neither.
  handleSwapHistoryOrdersUpdate({ ...order('c', 3), is_followed: false }, true);
  expect(EventPool.swapHistory.getState()).toMatchObject({
    swapRefs: ['d', 'c', 'b'],
    swapRefsByMonth: { '2026-03': ['d', 'b'] },
  });
});

test('the next user finds no swap orders of the last one, but the market', () => {
  const { store } = renderApp(<Text />, marketFeature);
  // Filled only after the app is drawn, so that nothing but `reinitializeReducers` can have
  // emptied them.
  setSwapOrdersToEventPool(page(order('a', 1)));
  setSwapHistoryOrdersToEventPool(page(order('b', 1)));
  store.dispatch(reinitializeReducers());
  expect(EventPool.openSwaps.getState().swaps).toEqual({});
  expect(EventPool.swapHistory.getState().swaps).toEqual({});
  // The first test put a rate into the shared `EventPool`; the reset is for the user's orders and
  // must leave it alone.
  expect(EventPool.exchangeRates).not.toEqual({});
});

test('price ladders are loaded for a screen that quotes them, and not again while they are fresh', async () => {
  const ladder = { pair: 'ethusdt', asks: [], bids: [] };
  server.answers('/api/v1/accumulated_price_ladders', { accumulated_price_ladders: [ladder] });
  const { store } = renderApp(<Text />, marketFeature);
  const asked = () => server.requests.filter(one => one.path === '/api/v1/accumulated_price_ladders').length;

  store.dispatch(subscribeAccumulatedPriceLadderChanges());
  // Lets the answer arrive before the screen closes; the second opening then meets ladders that
  // are loaded and fresh.
  await act(async () => {});
  store.dispatch(unsubscribeAccumulatedPriceLadderChanges());
  store.dispatch(subscribeAccumulatedPriceLadderChanges());
  store.dispatch(unsubscribeAccumulatedPriceLadderChanges());

  expect(selectAccumulatedPriceLadderByPair('ethusdt')).toMatchObject({ asks: [] });
  expect(asked()).toBe(1);
});

test('a page that closes leaves the news of the market to the page that opened after it', async () => {
  server.answers('/api/v1/amm_pools', { amm_pools: [] });
  const { store } = renderApp(<Text />, marketFeature);
  const loaded = () => server.requests.filter(({ path }) => path === '/api/v1/amm_pools').length;
  store.dispatch(subscribeAmmPoolStateChanges());
  store.dispatch(subscribeAmmPoolStateChanges());
  // Two pages are open, and closing ends the oldest follower. The second one is left to hear
  // `messagesMissed`.
  store.dispatch(unsubscribeAmmPoolStateChanges());
  store.dispatch(messagesMissed());
  await waitFor(() => expect(loaded()).toBe(1));
  // Now the last follower is cancelled, so the next `messagesMissed` finds nobody who would turn
  // it into a load.
  store.dispatch(unsubscribeAmmPoolStateChanges());
  store.dispatch(messagesMissed());
  // Gives the routines a turn, so that a request sent by mistake would be counted.
  await act(async () => {});
  expect(loaded()).toBe(1);
});

test('order books that could not be named without a network are followed once it is back', async () => {
  // The spy still calls the real `subscribe`; it only notes the channels. The client is shared, so
  // the spy is taken off at the end.
  const joined = jest.spyOn(socketClient, 'subscribe');
  const { store } = renderApp(<Text />, marketFeature);
  server.isAway();
  // Without a payload this means every book, and their names come from the table that cannot be
  // fetched now. No channel can be joined until `messagesMissed` starts another try.
  store.dispatch(subscribeOrderBookPriceLevelStateChanges());
  await act(async () => {});
  server.answers('/api/v1/order_books', { btc_usdt: '0.2' });
  server.answers('/api/v1/order_book_levels', { btc_usdt: { priceLevels: [] } });
  store.dispatch(messagesMissed());
  await waitFor(() => expect(joined).toHaveBeenCalledWith('order_book_btc_usdt', 'update'));
  joined.mockRestore();
});

test('of two questions for the fees of the order books only the later answer counts; a failed one is told', async () => {
  const told = jest.fn();
  setToaster({ show: told, hide: () => {} });
  const { store } = renderApp(<Text />, marketFeature);
  const fees = () => orderBookSlice.select(store.getState()).feePercentages;
  // The slower answer belongs to the first question and carries eth_usdt as a marker. The slice
  // merges fees, so that entry would remain visible if the late answer were taken too.
  server.answers('/api/v1/order_books', { btc_usdt: '0.9', eth_usdt: '0.1' }, { delay: 20 });
  store.dispatch(fetchOrderBooks());
  server.answers('/api/v1/order_books', { btc_usdt: '0.2' });
  store.dispatch(fetchOrderBooks());
  // Waits past the 20 ms of the first answer, so that its absence means something.
  await act(() => new Promise(resolve => setTimeout(resolve, 40)));
  expect(fees()).toEqual({ btc_usdt: '0.2' });

  server.refuses('/api/v1/order_books', 'Come back later.');
  store.dispatch(fetchOrderBooks());
  await waitFor(() => expect(told).toHaveBeenCalledWith('Come back later.', expect.anything()));
  // A refusal is shown to the user and leaves the fees as they were.
  expect(fees()).toEqual({ btc_usdt: '0.2' });
});

test('what coins are worth in the pools is known once they are loaded', async () => {
  const pool = { id: 1, token0: 'btc', token1: 'usdt', token0_exchange_rate: '64000', token1_exchange_rate: '1' };
  // btc lies in both pools at different rates. The later pool in the list counts, which gives
  // 64010 and not 64000.
  const other = { id: 2, token0: 'eth', token1: 'btc', token0_exchange_rate: '3000', token1_exchange_rate: '64010' };
  server.answers('/api/v1/amm_pools', { amm_pools: [pool, other] });
  const { store } = renderApp(<Text />, marketFeature);
  store.dispatch(fetchAmmPoolStates());
  await waitFor(() =>
    expect(selectAmmExchangeRates(store.getState())).toEqual({ btc: '64010', usdt: '1', eth: '3000' }),
  );
  // The 2 is the id of the pool, not its place in the list.
  expect(selectAmmPoolsFromEventPool()[2]).toEqual(other);
});

test('fetched ads rates belong to the current country', () => {
  const { store } = renderApp(<Text />, ratesFeature);
  const adsRates = () => offerPriceSlice.select(store.getState()).adsRates;
  store.dispatch(setAdsRates({ btc_bid: '1' }));
  setEnvConfig({ serverEnv: { current_country: 'ng' } });
  // The action names no country: the rates go under the one set at that moment, so "vn" keeps its
  // "1" beside the "2" of "ng".
  store.dispatch(setAdsRates({ btc_bid: '2' }));
  expect(adsRates()).toEqual({ vn: { btc_bid: '1' }, ng: { btc_bid: '2' } });
  // Unlike `setAdsRates`, this starts the table over: "vn" is gone and only the current country is
  // left.
  store.dispatch(initAdsRates({ btc_bid: '3' }));
  expect(adsRates()).toEqual({ ng: { btc_bid: '3' } });
});
