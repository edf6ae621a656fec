import type { Amount } from '../amounts/decimals';

export type { Amount };

/** The key of a coin's price in US dollars, such as "binance_BTCUSD"; offers carry it as `reference_exchange`. */
export type ExchangeReference = string;
export type ExchangeRates = Record<ExchangeReference, Amount>;

/** What the market pays ("bid") or asks ("ask") for a coin in the country's own money, by "<coin>_<side>". */
export type CountryAdsRates = Record<string, Amount>;
export type AdsRates = Record<string, CountryAdsRates>;

/** One step of a ladder. `amount` and `valuation` are running totals from the first step on. */
export interface PriceLadderStep {
  amount: Amount;
  price: Amount;
  valuation: Amount;
}

/** How much of a pair can be exchanged at which price. The pair joins two coin codes: "btcusdt". */
export interface AccumulatedPriceLadder {
  asks?: PriceLadderStep[];
  bids?: PriceLadderStep[];
  source_coin_padded_amount?: Amount;
  destination_coin_padded_amount?: Amount;
}

/** One order book, best price first. Its key names the coin that is bought and the coin that is paid: "btc_usdt". */
export interface OrderBookPriceLevels {
  priceLevels: { price: Amount; amount: Amount }[];
}

/** One liquidity pool. */
export interface PoolState {
  id: number | string;
  token0: string;
  token1: string;
  /** `token1` for one `token0`. */
  price?: Amount;
  liquidity?: Amount;
  /** The part of the amount paid in that the pool keeps: 0.003 is 0.3 %. */
  fee?: Amount;
  /** US dollars for one of each. */
  token0_exchange_rate?: Amount;
  token1_exchange_rate?: Amount;
  [field: string]: unknown;
}

/** The pools that an amount goes through, one after the other. */
export type SwapPoolRoute = {
  pool_id: PoolState['id'];
  /** Whether the pool is paid in its `token0`. */
  zero_for_one: boolean;
}[];

/** What the market needs to know of a swap order; everything else travels with it unchanged. */
export interface ListedSwapOrder {
  ref: string;
  created_at_timestamp: number;
  is_followed?: boolean;
}

/** Swap orders as a list and by ref; the timestamps stand at the same places as the refs. */
export interface SwapOrderList<Order extends ListedSwapOrder = ListedSwapOrder> {
  swapRefs: string[];
  swapTimestamps: number[];
  swaps: Record<string, Order>;
}

export const TAB_STATUSES = { opening: 'opening', closed: 'closed', followed: 'followed' } as const;
export type SwapTabStatus = keyof typeof TAB_STATUSES;

export interface SwapHistory<Order extends ListedSwapOrder = ListedSwapOrder> extends SwapOrderList<Order> {
  tabStatus: SwapTabStatus;
  /** The refs of each month, under "2026-03". */
  swapRefsByMonth: Record<string, string[]>;
}
