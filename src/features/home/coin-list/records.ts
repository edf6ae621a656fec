import type { Amount } from '@/core/market/records';

/** A coin of the price list. The server sends first what most money is traded of. */
export interface CoinRecord {
  coin: string;
  /** Under which its price is found: "btc_vnd". */
  coin_pair: string;
  /** Of 24 hours, in percent. */
  price_change?: number | null;
  /** Traded in 24 hours, in coins. */
  coin_volume?: Amount | null;
  is_popular: boolean;
}

/** What a coin costs ("ask") and brings ("bid") in the money that was asked for. */
export interface PriceRecord {
  ask: Amount;
  bid: Amount;
  /** The oldest first. */
  close_prices_1_day: number[];
  close_prices_7_days: number[];
}

export type PriceRecords = Record<string, PriceRecord>;

/** A row of a price list. */
export interface CoinPriceRow {
  coinPair: string;
  coin: string;
  priceChange?: number;
  coinVolume?: Amount;
}

export interface ListedCoin extends CoinPriceRow {
  isPopular: boolean;
}

/** By what people can order the phone's list. */
export type CoinOrder = 'coin' | 'sevenDayChange';

/** By what a picker of coins can be ordered. */
export type SortingCriterion = 'oneDayChange' | 'oneDayVolume';
