/** What the swap form works out from a typed amount and the market, and how good that is. */
export { calculateDestinationAmount, calculateSourceAmount } from './formAmounts';
export { adjustRateByCounterCoin, calculateLimitSwapRate, selectCalculatedLimitSwapRate } from './limitRate';
export { calculateMarketSwapRate } from './marketRate';
export {
  calculateBadLimitPricePercentage,
  distanceFromMarket,
  recalculatePriceImpact,
  WORTH_TELLING,
} from './priceChecks';
export { type RecalculationInput, recalculateDestinationAmount, recalculateSourceAmount } from './recalculate';
