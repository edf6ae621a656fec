import type { Amount } from '@/core/amounts';
import type { AltcoinRecord } from './records';

/** What a list compares coins by; absent while nothing is known of a coin's prices. */
interface OneDayMetrics {
  /** In percent. */
  oneDayChange?: number;
  oneDayVolume?: Amount;
}

/** Hourly prices: the newest one and those of the day before it. */
const ONE_DAY = 23;

/** In percent, from the first price to the last; absent where the first is nothing to compare with. */
export function calculatePriceChange(prices: number[]) {
  const [first, last] = [prices[0], prices.at(-1)];
  return first && last !== undefined ? (last / first - 1) * 100 : undefined;
}

export const oneDayMetrics = ({ close_prices_7_days: prices = [], one_day_volume }: AltcoinRecord): OneDayMetrics =>
  prices.length === 0
    ? {}
    : { oneDayChange: calculatePriceChange(prices.slice(-ONE_DAY)), oneDayVolume: one_day_volume };

export const normalizedCoinsMap = (altcoinListMap: Record<string, AltcoinRecord>) =>
  Object.fromEntries(Object.entries(altcoinListMap).map(([coin, record]) => [coin, oneDayMetrics(record)]));
