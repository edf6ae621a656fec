import type { Amount } from '@/core/amounts';

/** A coin that can be invested in. */
export interface Altcoin {
  /** Lower case. */
  currency: string;
  name: string;
  /** In US dollars, one an hour, the newest last. */
  close_prices_7_days: number[];
  one_day_volume: Amount;
}
