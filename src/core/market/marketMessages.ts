import { EventPool } from './EventPool';
import { isSameData } from './isSameData';
import type {
  AccumulatedPriceLadder,
  Amount,
  CountryAdsRates,
  ExchangeRates,
  OrderBookPriceLevels,
  PoolState,
  SwapPoolRoute,
} from './records';

/** Takes the rates of a socket message or of the answer to `/api/v1/rates/exchange`. */
export function handleExchangeRateUpdate(data?: { exchange_rates?: ExchangeRates }) {
  Object.assign(EventPool.exchangeRates, data?.exchange_rates);
}

/** Takes one pair's ladder. The message tells everything about the pair: what it lacks is gone. */
export function handleAccumulatedPriceLaddersUpdate(message?: { pair?: string } & AccumulatedPriceLadder) {
  if (!message?.pair || !(message.asks || message.bids)) return;
  const { pair, asks, bids, source_coin_padded_amount, destination_coin_padded_amount } = message;
  EventPool.accumulatedPriceLadders[pair] ??= {};
  Object.assign(EventPool.accumulatedPriceLadders[pair], {
    asks,
    bids,
    source_coin_padded_amount,
    destination_coin_padded_amount,
  });
}

export function handleOrderBookPriceLevelStatesUpdate(books: Record<string, OrderBookPriceLevels> = {}) {
  const { states } = EventPool.orderBooks.getState();
  const changed = Object.entries(books).filter(
    ([key, { priceLevels }]) => !states[key] || !isSameData(states[key].priceLevels, priceLevels),
  );
  if (changed.length === 0) return;
  const levels = changed.map(([key, { priceLevels }]) => [key, { priceLevels }] as const);
  EventPool.orderBooks.setState(known => ({ ...known, states: { ...states, ...Object.fromEntries(levels) } }));
}

/** The levels of books that nobody follows are soon old: a quote from them would not be kept. */
export function forgetOrderBooks(keys: string[]) {
  if (keys.length === 0) return;
  EventPool.orderBooks.setState(({ states }) => ({
    states: Object.fromEntries(Object.entries(states).filter(([key]) => !keys.includes(key))),
    hasAll: false,
  }));
}

export function handleAmmPoolsUpdate(message?: { poolState?: PoolState }) {
  const pool = message?.poolState;
  if (!pool?.id) return;
  const id = String(pool.id);
  const { states, ids } = EventPool.ammPools.getState();
  if (isSameData(states[id], pool)) return;
  EventPool.ammPools.setState(() => ({
    states: { ...states, [id]: pool },
    ids: ids.includes(id) ? ids : [...ids, id],
  }));
}

/** Takes the ways through the pools, all at once. Readers are told when there are others than before. */
export function handleSwapRoutesUpdate(routes?: Record<string, SwapPoolRoute[]>) {
  if (routes && !isSameData(EventPool.swapRoutes.getState().routes, routes))
    EventPool.swapRoutes.setState(() => ({ routes }));
}

/** Takes the rates of a socket message or of the answer to `/api/v1/rates/ads`: a record of rates for each country. */
export function handleAdsRatesUpdate(message: Record<string, CountryAdsRates | Amount | undefined> = {}) {
  for (const [country, rates] of Object.entries(message)) {
    if (typeof rates !== 'object' || !rates) continue; // the channel, the event, the currency
    EventPool.adsRates[country] = { ...EventPool.adsRates[country], ...rates };
  }
}
