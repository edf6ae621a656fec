import type { Amount } from '@/core/amounts';
import { calculateAmmLimitOrderFee, feeText, formatAmmSwapFee, type NormalizedSwapRoute } from '../../engines';
import type { SwapKind } from './swapKind';

interface Estimate {
  kind: SwapKind;
  sourceCoin: string;
  destinationCoin: string;
  sourceAmount: Amount;
  estimatedSwapRoute?: NormalizedSwapRoute | null;
}

/** What a swap costs, in the coin that is paid: by its way through the pools, else what the pair's order book takes. */
export function estimatedFee({ kind, sourceCoin, destinationCoin, sourceAmount, estimatedSwapRoute }: Estimate) {
  if (kind === 'amm') return formatAmmSwapFee({ sourceCoin, swapRoute: estimatedSwapRoute })[0];
  return feeText(calculateAmmLimitOrderFee(sourceAmount, sourceCoin, destinationCoin), sourceCoin);
}
