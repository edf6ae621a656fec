/*
 * Draws a small chart of a coin's closing prices.
 */
import { withComponentMemo } from '@/ui/base/withComponentMemo';
import { AreaLineChart } from '@/ui/classic/AreaLineChart';
import { useCoinClosePrices7Days } from './prices';

/**
 * One shared array, so that the chart gets the same `data` at each drawing while there are no
 * prices.
 */
const NOTHING: number[] = [];

/** How a coin's price went within seven days. */
export const CoinChart7Days = withComponentMemo(
  ({ coinPair, fiatCurrency }: { coinPair: string; fiatCurrency: string }) => (
    <AreaLineChart height={21} data={useCoinClosePrices7Days(coinPair, fiatCurrency.toUpperCase()) ?? NOTHING} />
  ),
  'CoinChart7Days',
);
