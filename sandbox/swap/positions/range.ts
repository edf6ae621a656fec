import type Big from 'big.js';
import { Exact } from '../coins';

const DIGITS = 50;
const HIGHEST = 887272;

/** The price of a tick is 1.0001 as often by itself as the tick says. */
function priceAt(tick: number) {
  let price = new Exact(1);
  let factor = new Exact('1.0001');
  for (let rest = Math.abs(tick); rest > 0; rest >>= 1) {
    if (rest & 1) price = new Exact(price.times(factor).toPrecision(DIGITS));
    factor = new Exact(factor.times(factor).toPrecision(DIGITS));
  }
  return tick < 0 ? new Exact(1).div(price) : price;
}

export interface Range {
  lower: number;
  upper: number;
}

export const isRange = ({ lower, upper }: Range) =>
  Number.isInteger(lower) && Number.isInteger(upper) && -HIGHEST <= lower && lower < upper && upper <= HIGHEST;

/** -1 below the range, 0 in it, 1 above. */
export function sideOf({ lower, upper }: Range, price: Big) {
  if (price.lt(priceAt(lower))) return -1;
  return price.gt(priceAt(upper)) ? 1 : 0;
}

/**
 * What one unit of liquidity holds of both coins at a price: outside its range it has become one of them whole. That is the
 * curve x · y = L² of the pool, moved so that either coin runs out at an end of the range.
 */
export function heldAt({ lower, upper }: Range, price: Big): [Big, Big] {
  const [low, high] = [priceAt(lower).sqrt(), priceAt(upper).sqrt()];
  const root = price.sqrt();
  const now = root.lt(low) ? low : root.gt(high) ? high : root;
  return [new Exact(1).div(now).minus(new Exact(1).div(high)), now.minus(low)];
}

/** So much liquidity can be made of these amounts; what is too much of one coin stays outside. */
export function liquidityOf(range: Range, price: Big, amounts: [Big, Big]) {
  const possible = heldAt(range, price).flatMap((held, at) => (held.gt(0) ? [amounts[at as 0 | 1].div(held)] : []));
  return possible.reduce((least, one) => (one.lt(least) ? one : least));
}
