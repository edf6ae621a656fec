import { type Amount, exactly } from '@/core/amounts/decimals';
import { encodeSqrtRatioX96FromPrice } from '../../quote/engines';
import { MAX_SQRT_RATIO, MAX_TICK, MIN_SQRT_RATIO, MIN_TICK } from './constants';
import { getSqrtRatioAtTick, getTickAtSqrtRatio } from './sqrtRatio';

/** Neighbouring ticks differ in the fifth digit of their prices. */
const DIGITS = 10;

/** How much `token1` one `token0` costs at a tick. */
export function priceOfTick(tick: number) {
  const root = getSqrtRatioAtTick(tick) ?? 0n;
  const price = exactly(String(root * root))?.div(String(1n << 192n));
  return price?.prec(DIGITS).toFixed() ?? '0';
}

/** The tick at or below a price. Prices that no pool can have count as the nearest that it can. */
export function tickOfPrice(price: Amount) {
  const root = encodeSqrtRatioX96FromPrice(price);
  if (root <= MIN_SQRT_RATIO) return MIN_TICK;
  return root >= MAX_SQRT_RATIO ? MAX_TICK : (getTickAtSqrtRatio(root) ?? MIN_TICK);
}

/** Ranges begin and end only at every so many ticks. */
export function nearestUsableTick(tick: number, tickSpacing: number) {
  const last = Math.floor(MAX_TICK / tickSpacing);
  return Math.min(Math.max(Math.round(tick / tickSpacing), -last), last) * tickSpacing;
}

/** Whether a position takes part in swaps at a price: both ends of its range count. */
export function isInRange({ tick_lower, tick_upper }: { tick_lower: number; tick_upper: number }, price: Amount) {
  const root = encodeSqrtRatioX96FromPrice(price);
  return root >= (getSqrtRatioAtTick(tick_lower) ?? 0n) && root <= (getSqrtRatioAtTick(tick_upper) ?? 0n);
}
