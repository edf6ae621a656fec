/** Quotes that follow what somebody types and the live market, and the swaps that it holds. */
export { useCalculatedDestinationSwapAmmRate, usePoolStates } from '@/core/market/poolRates';
export { recalculateDestinationAmount, recalculateSourceAmount } from '../rates';
export { useCalculateDestinationAmount, useCalculateSourceAmount } from './formQuotes';
export { marketNow } from './marketNow';
export { SwapOrderPageConst, useGetOpenSwapRefsList, useGetSwapsList } from './orderLists';
export {
  useCalculatedAmmFiatToCoinRate,
  useCalculatedDefaultSwapRate,
  useCalculatedDestinationDataAmm,
  useCalculatedFiatToCoinDataAmm,
  useCalculatedSourceDataAmm,
  useCalculatedSwapRoutes,
} from './poolQuotes';
export { useCalculateSwapFee } from './useCalculateSwapFee';
