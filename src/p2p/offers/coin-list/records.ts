import type { Amount } from '@/core/market/records';

/** What the list of coins shows of each, by coin code. */
export interface CoinListPopupData {
  /** The oldest first, the last one is today's. */
  close_prices_7_days: Record<string, Amount[]>;
  /** In the country's own money. */
  one_day_volumes: Record<string, Amount>;
}
