import { createExternalStore } from './externalStore';
import type {
  AccumulatedPriceLadder,
  AdsRates,
  ExchangeRates,
  OrderBookPriceLevels,
  PoolState,
  SwapHistory,
  SwapOrderList,
  SwapPoolRoute,
} from './records';

/**
 * The live market. It stands outside the redux store because its messages come several times a second: rates and
 * ladders are written in place and read when somebody needs them; the stores tell their readers of each change.
 */
export const EventPool = {
  exchangeRates: {} as ExchangeRates,
  accumulatedPriceLadders: {} as Record<string, AccumulatedPriceLadder>,
  /** Live ladders can arrive one by one before all of them are loaded. */
  hasAllPriceLadders: false,
  adsRates: {} as AdsRates,
  /** Only books that somebody follows. `hasAll` once each of them was asked for. */
  orderBooks: createExternalStore({ states: {} as Record<string, OrderBookPriceLevels>, hasAll: false }),
  ammPools: createExternalStore({ states: {} as Record<string, PoolState>, ids: [] as string[] }),
  /** The ways through the pools from one coin to another, by "btc_usdt"; absent until they are loaded. */
  swapRoutes: createExternalStore({ routes: undefined as Record<string, SwapPoolRoute[]> | undefined }),
  /** The user's open swap orders, oldest first. */
  openSwaps: createExternalStore<SwapOrderList>({ swapRefs: [], swapTimestamps: [], swaps: {} }),
  /** The user's past swap orders, newest first. */
  swapHistory: createExternalStore<SwapHistory>({
    tabStatus: 'opening',
    swapRefs: [],
    swapTimestamps: [],
    swaps: {},
    swapRefsByMonth: {},
  }),
};

export const selectExchangeRatesFromEventPool = () => EventPool.exchangeRates;
export const selectExchangeRateFromEventPool = (reference: string) => EventPool.exchangeRates[reference];
export const selectAccumulatedPriceLaddersFromEventPool = () => EventPool.accumulatedPriceLadders;
export const selectOrderBookPriceLevelStateChangeFromEventPool = () => EventPool.orderBooks.getState().states;
export const selectAmmPoolsFromEventPool = () => EventPool.ammPools.getState().states;
export const selectAmmPoolIdsFromEventPool = () => EventPool.ammPools.getState().ids;
export const selectAdsRatesFromEventPool = () => EventPool.adsRates;
export const selectSwapRoutesFromEventPool = () => EventPool.swapRoutes.getState().routes;
export const selectSwapHistorySwapItemFromEventPool = (ref: string) => EventPool.swapHistory.getState().swaps[ref];
