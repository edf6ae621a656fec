/** Quotes for swaps: what one coin gives of another, and how its rate is read. */
export { useCalculatedDestinationSwapAmmRate, usePoolStates } from '@/core/market/poolRates';
export { isLadderEqual } from './engines/order-book/isLadderEqual';
export {
  calculateAskBaseAmount,
  calculateAskCounterAmount,
  calculateBidCounterAmount,
} from './engines/order-book/ladderWalk';
export { estimatedFee } from './form/explain/estimatedFee';
export { type PoolQuote, poolRate, quotePools } from './poolQuote';
export { priceImpactBand } from './priceImpactBand';
export { formattedPriceImpactPercentage, worsePrice } from './priceImpactText';
export { ReversibleSwapRate } from './ReversibleSwapRate';
export {
  DEFAULT_DESTINATION_COIN,
  generateSwapUrlQuery,
  regenerateDestinationCoinIfConflict,
  SWAP_BACK_PAGES,
} from './swapLinks';
export { swapRateSlice } from './swapRateSlice';
export { useAfterTaxHere } from './tax';
