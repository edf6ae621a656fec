/*
 * Turns the routes' raw amounts into sorted percentages of the whole.
 */
import type { Amount } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { decodeE18, type SwapRoute } from '../../engines';

export interface SwapRoutePair extends Pick<SwapRoute, 'BridgeCoin' | 'IsDirect'> {
  /** In per cent. */
  sourceAmountPercentage: number;
}

/** Which share of the amount goes which way, the greatest first. */
export function normalizedSwapRoutePairs(sourceAmount: Amount, routes: SwapRoute[]): SwapRoutePair[] {
  const whole = exactly(sourceAmount);
  // Also keeps the division below from dividing by zero.
  if (!whole?.gt(0)) return [];
  // With a whole of 2, parts of 0.5 and 1.5 become 25 and 75, returned as 75, 25.
  return routes
    .map(({ BridgeCoin, IsDirect, SourceAmount }) => ({
      BridgeCoin,
      IsDirect,
      sourceAmountPercentage: exactly(decodeE18(SourceAmount))?.div(whole).times(100).toNumber() ?? 0,
    }))
    .sort((a, b) => b.sourceAmountPercentage - a.sourceAmountPercentage);
}
