import { type Amount, exactly } from '@/core/amounts/decimals';
import { encodeSqrtRatioX96FromPrice } from '../../quote/engines';
import { getSqrtRatioAtTick } from '../tick-maths';

export interface TickRange {
  lower: number;
  upper: number;
}

/** Which of a pool's coins a position takes. */
export type Side = 'token0' | 'token1';

const Q96 = 1n << 96n;

/** The root prices of a range, and of now as far as the range reaches. */
function rootsOf({ lower, upper }: TickRange, price: Amount) {
  const [low, high] = [getSqrtRatioAtTick(lower) ?? 0n, getSqrtRatioAtTick(upper) ?? 0n];
  const root = encodeSqrtRatioX96FromPrice(price);
  return { low, high, now: root < low ? low : root > high ? high : root };
}

/** Outside its range a position is made of one coin alone. */
export function neededSides(range: TickRange, price: Amount): Side[] {
  const { low, high, now } = rootsOf(range, price);
  return [...(now < high ? (['token0'] as const) : []), ...(now > low ? (['token1'] as const) : [])];
}

/**
 * How much of the other coin goes into the pool beside an amount. What is left of a division counts up to the coin's last
 * digit: with one unit less, less of the typed amount would go in.
 */
export function otherAmount(typed: Side, amount: Amount, range: TickRange, price: Amount, digits: number) {
  const { low, high, now } = rootsOf(range, price);
  // For one unit of liquidity: Q96 · (high − now) / (high · now) of the first coin, (now − low) / Q96 of the second.
  const [first, second] = [(high - now) * Q96 * Q96, (now - low) * high * now];
  const [have, get] = typed === 'token0' ? [first, second] : [second, first];
  const exact = exactly(amount);
  if (!exact?.gt(0) || have <= 0n) return '';
  return exact.times(String(get)).div(String(have)).round(digits, 3).toFixed();
}

interface OneCoin {
  paid: Side;
  amount: Amount;
  range: TickRange;
  price: Amount;
  /** How much of the other coin one of the paid coin brings, after the fee. */
  rate: Amount;
  /** Those of the paid coin. */
  digits: number;
}

/** The part of a single coin that is swapped, so that the rest and what it brings fit into the pool together. */
export function partToSwap({ paid, amount, range, price, rate, digits }: OneCoin) {
  const [whole, brings] = [exactly(amount), exactly(rate)];
  const beside = exactly(otherAmount(paid, 1, range, price, 24));
  if (!whole?.gt(0) || !brings?.gt(0) || !beside) return '';
  return whole.times(beside).div(beside.plus(brings)).round(digits, 0).toFixed();
}
