import type { Amount } from '@/core/amounts';
import { isMarketStale } from '@/core/market/staleness';
import { poolsEngine } from './engines/hybrid/hybridEngine';
import type { NormalizedSwapRoute, SwapPair } from './engines/records';

export interface PoolQuote extends SwapPair {
  /** Plain decimals. */
  sourceAmount: Amount;
  destinationAmount: Amount;
  /** By which part the amount itself makes the price worse: 0.05 is 5 %. */
  priceImpact: number;
  route: NormalizedSwapRoute | null;
}

interface Wanted extends SwapPair {
  /** One of the two; the other is worked out. */
  sourceAmount?: Amount;
  destinationAmount?: Amount;
}

/** What one unit brings while an amount is too small to move the price. The fees are taken from it already. */
export const poolRate = (pair: SwapPair) =>
  isMarketStale() ? undefined : poolsEngine.calculateDefaultSwapRate(pair) || undefined;

/** What the pools alone give for an amount, or take for one; nothing when they don't trade it. */
export function quotePools({ sourceAmount, destinationAmount, ...pair }: Wanted): PoolQuote | undefined {
  if (isMarketStale()) return undefined;
  const { swapRoute, swapRate, ...found } = sourceAmount
    ? poolsEngine.calculateDestinationDataAmm({ ...pair, sourceAmount })
    : poolsEngine.calculateSourceDataAmm({ ...pair, destinationAmount });
  const paid = 'sourceAmountAmm' in found ? found.sourceAmountAmm : sourceAmount;
  const got = 'destinationAmountAmm' in found ? found.destinationAmountAmm : destinationAmount;
  if (!Number(paid) || !Number(got)) return undefined;
  return {
    ...pair,
    sourceAmount: paid as Amount,
    destinationAmount: got as Amount,
    priceImpact: Math.max(0, 1 - swapRate / poolsEngine.calculateDefaultSwapRate(pair)),
    route: swapRoute,
  };
}
