/** Prices and ticks of the liquidity pools, in whole numbers: exact, and the same on every device. */
export { MAX_SQRT_RATIO, MAX_TICK, MIN_SQRT_RATIO, MIN_TICK } from './constants';
export { getSqrtRatioAtTick, getTickAtSqrtRatio, mostSignificantBit } from './sqrtRatio';
export { binarySearch, nextInitializedTick, nextInitializedTickWithinOneWord } from './tickList';
export { isInRange, nearestUsableTick, priceOfTick, tickOfPrice } from './tickPrice';
