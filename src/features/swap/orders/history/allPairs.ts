/*
 * Builds the options of the pair dialog from the pool routes and the order book pairs, sorted by
 * label.
 */
import { displayCurrency, getCounterCoinAndBaseCoin } from '@/core/amounts';
import { getServerEnvFromStore } from '@/core/env';
import { selectSwapRoutesFromEventPool } from '@/core/market';
import type { SwapPairOption } from './records';

/** Every two coins that can be swapped, through the pools or in the order books; both directions are one pair. */
export function calculateSwapOfAllPairs(): SwapPairOption[] {
  const throughPools = Object.keys(selectSwapRoutesFromEventPool() ?? {}).map(key => key.split('_'));
  // Lowercased, so that "BTC" here and "btc" elsewhere do not end up as two options.
  const inBooks = (getServerEnvFromStore('liquidable_pairs') ?? []).map(pair => pair.map(code => code.toLowerCase()));
  const pairs = new Map<string, SwapPairOption>();
  for (const [sourceCoin = '', destinationCoin = ''] of [...throughPools, ...inBooks]) {
    const { baseCoin, counterCoin } = getCounterCoinAndBaseCoin({ sourceCoin, destinationCoin });
    // The key of the map: a pair found in both sources, or in both directions, overwrites its own
    // entry instead of being listed twice.
    const value = `${baseCoin}_${counterCoin}`;
    pairs.set(value, { value, label: `${displayCurrency(baseCoin)}/${displayCurrency(counterCoin)}` });
  }
  return [...pairs.values()].sort((one, other) => one.label.localeCompare(other.label));
}
