import { maxOf, minOf } from '../fixedPoint';
import { calculateMaxSwappableAmountInPool } from '../pools/poolPrice';
import { costOf, type Level, swapPriceAfterFee } from './bookLevels';
import type { Hop } from './hop';

/** Which part of an amount each of them takes. */
export interface Shares {
  pool: bigint;
  book: { level: Level; part: bigint }[];
}

/**
 * Divides an amount that is paid, or wanted, so that each part of it gets the best price: the pool until it is as dear as
 * the next level of the order book, then that level, and so on, down to the price that the hop requires.
 */
export function shareOut(amount: bigint, side: 'source' | 'destination', hop: Hop): Shares {
  const { pool, levels, feePips, requiredMinPrice } = hop;
  const shares: Shares = { pool: 0n, book: [] };
  let left = amount;

  const fillPool = (untilPrice: bigint) => {
    if (!pool || left === 0n) return;
    const most = untilPrice > 0n ? calculateMaxSwappableAmountInPool(pool, untilPrice)[side] : shares.pool + left;
    const part = minOf(left, maxOf(0n, most - shares.pool));
    shares.pool += part;
    left -= part;
  };

  for (const level of levels) {
    const price = swapPriceAfterFee(level.price, feePips);
    if (price < requiredMinPrice) break;
    fillPool(price);
    if (left === 0n) return shares;
    const part = minOf(left, side === 'source' ? costOf(level, level.amount, feePips) : level.amount);
    shares.book.push({ level, part });
    left -= part;
  }
  fillPool(requiredMinPrice);
  return shares;
}
