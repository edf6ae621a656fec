/** What the figures of the pool mean, worked out in one place: each screen shows the same. */
export {
  calculateEstimateBorrowAmount,
  calculateSuppliesTotalAPY,
  calculateTotalBorrow,
  calculateTVL,
  calculateWeightedAverage,
  calculateWithdrawAvailableAmount,
} from './figures';
export { type LiquidationPrice, liquidationPrices } from './liquidationPrices';
export { positionAfter } from './positionAfter';
export { inUsdt, priceInUsdt } from './price';
export { getStatus, getStatusColor } from './status';
export { isLiquidated, type Weight, weigh } from './weigh';
