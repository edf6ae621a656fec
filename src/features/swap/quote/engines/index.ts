/**
 * What one currency brings of another: in the order books, and through the liquidity pools by the engine that the
 * exchange chooses. A quote never throws; without a price, or with too little on offer, there is none.
 */
export {
  calculateDefaultSwapRate,
  calculateDestinationAmountBasedOnSourceAmountAmm,
  calculateDestinationDataAmm,
  calculateSourceAmountBasedOnDestinationAmountAmm,
  calculateSourceDataAmm,
  calculateUsedSwapRoutes,
} from './ammSwapCalculator';
export { calculateAmmLimitOrderFee, getAmmLimitOrderFeePercentage } from './bookFee';
export { feeText } from './feeText';
export { decodeE18, encodeE18, MaxUint256, mulDiv, mulDivRoundingUp, ONE, ZERO } from './fixedPoint';
export { poolsEngine } from './hybrid/hybridEngine';
export { checkAbsorbSwapAvailableForCoins, getFilter } from './order-book/availability';
export {
  calculateSwapAmount,
  calculateSwapAmountWithNewAlgorithm,
  calculateSwapRate,
  equivalentUsdtValue,
} from './order-book/calculateSwapAmount';
export {
  getDestinationCoinsToLimitSwap,
  getDestinationCoinsToMarketSwap,
  getDestinationCoinsToSwap,
} from './order-book/destinationCoins';
export {
  calculateDestinationAmountBasedOnSourceAmount,
  calculateDestinationAmountBasedOnSourceAmountWithLimitOrderSwap,
  calculatePrice,
  calculateSourceAmountBasedOnDestinationAmount,
  calculateSourceAmountBasedOnDestinationAmountWithLimitOrderSwap,
  getLimitOrderAdjustmentRate,
} from './order-book/formAmounts';
export { isLadderEqual } from './order-book/isLadderEqual';
export {
  calculateAskBaseAmount,
  calculateAskCounterAmount,
  calculateBidBaseAmount,
  calculateBidCounterAmount,
} from './order-book/ladderWalk';
export { maxDestinationPrecision, maxSourcePrecision } from './pairPrecision';
export { formatAmmSwapFee } from './pools/ammSwapFee';
export {
  checkAmmLimitOrderAvailableForCoins,
  checkAmmSwapAvailableForCoins,
  createGetDestinationCoinsToSwapAmm,
  selectAmmPool,
  selectAmmPoolIds,
  selectAmmPools,
  selectIsAmmPoolEmpty,
  selectSwapRoutes,
} from './pools/availability';
export { encodeSqrtRatioX96FromPrice } from './pools/sqrtPrice';
export type * from './records';
