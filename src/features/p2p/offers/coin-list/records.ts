import type { Amount } from '@/core/market/records';

/** What the list of coins shows of each, by coin code. */
export interface CoinListPopupData {
  /** One an hour, the oldest first; the last one is the price of now. */
  close_prices_7_days: Record<string, Amount[]>;
  /** In the country's own money. */
  one_day_volumes: Record<string, Amount>;
}
