import type { Amount } from '@/core/amounts';

/** A coin that can be invested in. */
export interface AltcoinRecord {
  /** Lower case. */
  currency: string;
  name: string;
  /** In US dollars, one an hour, the newest last. */
  close_prices_7_days?: number[];
  /** In US dollars. */
  one_day_volume?: Amount;
}

/** By what the list can be ordered. */
export type AltcoinOrder = 'oneDayChange' | 'oneDayVolume';
