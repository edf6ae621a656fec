/*
 * Picks the fee for a swap by how it is carried out: a pool swap takes it from its estimated
 * route, a pool limit order from the amount paid, and with neither flag set the fee is 0.
 */
import type { Amount } from '@/core/amounts';
import { calculateAmmLimitOrderFee, formatAmmSwapFee, type NormalizedSwapRoute, type SwapPair } from '../engines';

interface Props extends SwapPair {
  sourceAmount: Amount;
  isUserSwappingAmm?: boolean;
  isUserSwappingAmmLimit?: boolean;
  estimatedSwapRoute?: NormalizedSwapRoute | null;
}

/** What a swap through the pools costs, in the coin that is paid. */
export function useCalculateSwapFee({ sourceCoin, destinationCoin, sourceAmount, ...swap }: Props): number {
  if (swap.isUserSwappingAmm)
    return Number(formatAmmSwapFee({ sourceCoin, swapRoute: swap.estimatedSwapRoute, unitFormat: 'number' })[0]);
  return swap.isUserSwappingAmmLimit ? calculateAmmLimitOrderFee(sourceAmount, sourceCoin, destinationCoin) : 0;
}
