import type { SwapFormState } from '../state/records';

/** By whom an order is filled: the pools at once, the pools at the user's price, or the order books. */
export type SwapKind = 'amm' | 'ammLimit' | 'instant';

export function swapKind({ swapEngine, orderType }: Pick<SwapFormState, 'swapEngine' | 'orderType'>): SwapKind {
  if (swapEngine === 'normal') return 'instant';
  return orderType === 'limit' ? 'ammLimit' : 'amm';
}
