import { action } from '@/core/store/action';
import type { AccumulatedPriceLadder, Amount, ExchangeRates, OrderBookPriceLevels, PoolState } from './records';

export * from './offerPriceActions';

const investments = (name: string) => `vantorix/dashboard/investments/${name}`;
const orderBook = (name: string) => `vantorix/orderbook/${name}`;
const ammPools = (name: string) => `vantorix/Shared/AmmPoolStates/${name}`;
const ratesManager = (name: string) => `vantorix/Shared/RatesManager/${name}`;

/** Loads every price ladder now and once a minute from then on. */
export const initAccumulatedPriceLadderReloader = action(investments('INIT_ACCUMULATED_PRICE_LADDER_RELOADER'));
/** A screen that quotes from the ladders opens; it puts the second one when it closes. */
export const subscribeAccumulatedPriceLadderChanges = action(investments('SUBCRIBE_ACCUMULATED_PRICE_LADDER_CHANGES'));
export const unsubscribeAccumulatedPriceLadderChanges = action(
  investments('UNSUBCRIBE_ACCUMULATED_PRICE_LADDER_CHANGES'),
);
export const updateAccumulatedPriceLadders = action<{
  accumulatedPriceLadders?: Record<string, AccumulatedPriceLadder>;
}>(investments('UPDATE_ACCUMULATED_PRICE_LADDERS'));
export const setAccumulatedPairPriceLadder = action<Record<string, AccumulatedPriceLadder>>(
  investments('SET_ACCUMULATED_PAIR_PRICE_LADDER'),
);

type Levels = Record<string, OrderBookPriceLevels>;
/** Loads the books and follows them. The payload names them ("btc_usdt"); without one it is every book there is. */
export const initOrderBookPriceLevelStateChanges = action<string[] | undefined>(
  orderBook('INIT_ORDER_BOOK_PRICE_LEVEL_STATE_CHANGES'),
);
export const subscribeOrderBookPriceLevelStateChanges = action<string[] | undefined>(
  orderBook('SUBSCRIBE_ORDER_BOOK_PRICE_LEVEL_STATE_CHANGES'),
);
export const unsubscribeOrderBookPriceLevelStateChanges = action(
  orderBook('UNSUBCRIBE_ORDER_BOOK_PRICE_LEVEL_STATE_CHANGES'),
);
export const fetchOrderBookPriceLevelStateChange = action<string[] | undefined>(
  orderBook('FETCH_ORDER_BOOK_PRICE_LEVEL_STATE_CHANGES'),
);
export const setOrderBookPriceLevelStateChanges = action<Levels>(orderBook('SET_ORDER_BOOK_PRICE_LEVEL_STATE_CHANGES'));
export const updateOrderBookPriceLevelStateChanges = action<Levels>(
  orderBook('UPDATE_ORDER_BOOK_PRICE_LEVEL_STATE_CHANGES'),
);
/** Loads what each order book takes. */
export const fetchOrderBooks = action(orderBook('FETCH_ORDER_BOOKS'));
/** The fees in per cent, by "btc_usdt". */
export const fetchOrderBooksSuccess = action<Record<string, Amount>>(orderBook('FETCH_ORDER_BOOKS_SUCCESS'));

/** Loads the liquidity pools; their rates reach the slice `ammPoolStates`. */
export const fetchAmmPoolStates = action(ammPools('FETCH_AMM_POOL_STATES'));
export const fetchAmmPoolStatesError = action<{ error: string }>(ammPools('FETCH_AMM_POOL_STATES_ERROR'));
export const subscribeAmmPoolStateChanges = action(ammPools('SUBSCRIBE_AMM_POOL_STATE_CHANGES'));
export const unsubscribeAmmPoolStateChanges = action(ammPools('UNSUBSCRIBE_AMM_POOL_STATE_CHANGES'));
export const updateAmmPoolStates = action<{ poolStates?: Record<string, PoolState> }>(
  ammPools('UPDATE_AMM_POOL_STATES'),
);
export const setAmmPoolState = action<Record<string, PoolState>>(ammPools('SET_AMM_POOL_STATE'));

export const fetchRecentExchangeRates = action(ratesManager('FETCH_RECENT_EXCHANGE_RATES'));
export const assignRecentExchangeRates = action<{ recentExchangeRates: ExchangeRates }>(
  ratesManager('ASSIGN_RECENT_EXCHANGE_RATES'),
);
