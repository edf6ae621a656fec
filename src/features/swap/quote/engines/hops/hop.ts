import { maxOf } from '../fixedPoint';
import { findPoolBySourceCoinAndDestinationCoin, numbersOf } from '../pools/livePools';
import { calculatePoolIdealPriceAfterFee, type PoolSide } from '../pools/poolPrice';
import type { OrderBooks, SwapPair } from '../records';
import { bookKey, calculateOrderBookBestPriceAfterFee, type Level, levelsOf } from './bookLevels';

/** Everything that turns one coin into another at once. */
export interface Hop extends SwapPair {
  pool: PoolSide | null;
  levels: Level[];
  /** The fee of the order book. */
  feePips: bigint;
  /** Nothing is filled that brings less than this for one. */
  requiredMinPrice: bigint;
  /** What one brings at first, after the fee: on each side, null for one that is not there, and on the better one. */
  PoolBestSwapPrice: bigint | null;
  OrderBookBestSwapPrice: bigint | null;
  BestSwapPrice: bigint;
}

export interface HopParams extends SwapPair {
  orderBooks?: OrderBooks;
  feePips: bigint;
  /** Without it any price will do. */
  requiredMinPrice?: bigint;
}

/** The pool and the order book between two coins; null when neither has a price that will do. */
export function hopBetween({ orderBooks, requiredMinPrice = 0n, ...params }: HopParams): Hop | null {
  const { feePips, sourceCoin, destinationCoin } = params;
  const pair = { sourceCoin, destinationCoin };
  const found = findPoolBySourceCoinAndDestinationCoin(pair);
  const pool = found.pool && { id: found.pool.id, zeroForOne: found.zeroForOne, numbers: numbersOf(found.pool) };
  const book = orderBooks?.[bookKey(pair)];
  const PoolBestSwapPrice = pool && calculatePoolIdealPriceAfterFee(pool);
  const OrderBookBestSwapPrice = calculateOrderBookBestPriceAfterFee(book, feePips);
  const BestSwapPrice = maxOf(PoolBestSwapPrice, OrderBookBestSwapPrice);
  if (!BestSwapPrice || BestSwapPrice < requiredMinPrice) return null;
  const prices = { PoolBestSwapPrice, OrderBookBestSwapPrice, BestSwapPrice, requiredMinPrice };
  return { ...pair, pool, levels: levelsOf(book), feePips, ...prices };
}
