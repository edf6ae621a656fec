import { SERVER_ENV } from '@/core/env/globals';
import type { SwapPair } from '../records';

/** The exchange's settings for a pair, whichever way round it names it; null when it does not trade the pair. */
export function getFilter({ sourceCoin, destinationCoin }: SwapPair) {
  const filters = SERVER_ENV.liquidity_filters;
  const own = filters?.[sourceCoin + destinationCoin];
  const reverse = filters?.[destinationCoin + sourceCoin];
  if (own) return { ...own, isReverse: false };
  return reverse ? { ...reverse, isReverse: true } : null;
}

/** Whether the order books offer a swap between the coins. */
export function checkAbsorbSwapAvailableForCoins(pair: SwapPair) {
  const filter = getFilter(pair);
  return filter !== null && filter.enabled !== false;
}
