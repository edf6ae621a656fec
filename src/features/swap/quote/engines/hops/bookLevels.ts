import type { OrderBookPriceLevels } from '@/core/market/records';
import { E18, encodeE18, minOf, mulDiv, mulDivRoundingUp, PIPS } from '../fixedPoint';
import type { OrderBooks, SwapPair } from '../records';

/** An offer of an order book: so much of the destination coin, for so much of the source coin each. */
export interface Level {
  price: bigint;
  amount: bigint;
}

/** By the levels as they came, which are replaced whenever the book changes. */
const known = new WeakMap<object, Level[]>();

/** The levels in the numbers that quotes are worked out in, best price first. Without a best price there are none. */
export function levelsOf(book?: OrderBookPriceLevels | null): Level[] {
  if (!book?.priceLevels) return [];
  let levels = known.get(book.priceLevels);
  if (!levels) {
    const all = book.priceLevels.map(({ price, amount }) => ({ price: encodeE18(price), amount: encodeE18(amount) }));
    levels = all[0]?.price ? all.filter(({ price, amount }) => price > 0n && amount > 0n) : [];
    known.set(book.priceLevels, levels);
  }
  return levels;
}

export const bookKey = ({ sourceCoin, destinationCoin }: SwapPair) => `${destinationCoin}_${sourceCoin}`;

/** How much of the destination one of the source brings at a level's price, after the fee. */
export const swapPriceAfterFee = (price: bigint, feePips: bigint) =>
  mulDiv(mulDivRoundingUp(E18, E18, price), PIPS - feePips, PIPS);

/** What a part of a level takes, its fee included. */
export function costOf({ price }: Level, destination: bigint, feePips: bigint) {
  const traded = mulDivRoundingUp(destination, price, E18);
  return traded + mulDivRoundingUp(traded, feePips, PIPS - feePips);
}

/** What a level gives for an amount, after its fee. */
export function yieldOf({ price, amount }: Level, source: bigint, feePips: bigint) {
  const traded = source - mulDivRoundingUp(source, feePips, PIPS);
  return minOf(amount, mulDiv(traded, E18, price));
}

/** The best price of a book after its fee; null for a book without one. */
export function calculateOrderBookBestPriceAfterFee(book: OrderBookPriceLevels | null | undefined, feePips = 0n) {
  const [best] = levelsOf(book);
  return best ? swapPriceAfterFee(best.price, feePips) : null;
}

/** The coins that lead from one coin to another through two books of this map, in the order of the alphabet. */
export const calculateBridgeCoin = (sourceCoin: string, destinationCoin: string, orderBooks: OrderBooks = {}) =>
  Object.keys(orderBooks)
    .map(key => key.split('_'))
    .flatMap(([bridge, source]) => (source === sourceCoin && bridge) || [])
    .filter(bridge => `${destinationCoin}_${bridge}` in orderBooks)
    .sort();
