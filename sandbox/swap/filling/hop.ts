import type Big from 'big.js';
import type { ListedPool } from '@/features/swap/liquidity/records';
import type { Level } from '../../market/levels';
import { Exact } from '../coins';
import { afterBookFee } from './books';

/** Where one coin is exchanged for another: in their pool, in their order book, or in both. */
export interface Place {
  source: string;
  pool?: ListedPool;
  levels: Level[];
}

/**
 * A pool from the side of the coin that is paid in. What it holds of both coins, multiplied, stays the same: so much as
 * its liquidity, squared. The fee is a part of what is paid in, and trades nothing.
 */
function openPool({ token0, price, liquidity, fee }: ListedPool, source: string) {
  const root = new Exact(price ?? 0).sqrt();
  const depth = new Exact(liquidity ?? 0);
  const product = depth.times(depth);
  const traded = new Exact(1).minus(fee ?? 0);
  let held = source === token0 ? depth.div(root) : depth.times(root);
  return {
    /** So much can be paid in until another unit brings less than this. */
    roomAbove(rate: Big) {
      const full = product.times(traded).div(rate).sqrt();
      return full.gt(held) ? full.minus(held).div(traded) : new Exact(0);
    },
    take(paid: Big) {
      const before = product.div(held);
      held = held.plus(paid.times(traded));
      return before.minus(product.div(held));
    },
    fee: new Exact(fee ?? 0),
  };
}

const least = (one: Big, other: Big) => (one.lt(other) ? one : other);

/** Fills an amount wherever its next unit brings the most, until all of it is exchanged; nothing when that can't be. */
export function fillHop({ source, pool, levels }: Place, paid: Big) {
  const open = pool && openPool(pool, source);
  const parts = { pool: new Exact(0), book: new Exact(0) };
  let rest = paid;
  let got = new Exact(0);
  const intoPool = (amount: Big) => {
    if (!open || amount.eq(0)) return;
    got = got.plus(open.take(amount));
    parts.pool = parts.pool.plus(amount);
    rest = rest.minus(amount);
  };
  for (const { price, amount } of levels) {
    const rate = afterBookFee.div(price);
    if (open) intoPool(least(rest, open.roomAbove(rate)));
    const part = least(rest, new Exact(amount).div(rate));
    got = got.plus(part.times(rate));
    parts.book = parts.book.plus(part);
    rest = rest.minus(part);
  }
  intoPool(rest);
  if (rest.gt(0)) return undefined;
  const fee = parts.pool.times(open?.fee ?? 0).plus(parts.book.minus(parts.book.times(afterBookFee)));
  return { got, fee };
}
