import type { OrderBookPriceLevels } from '@/core/market/records';
import { E18, encodeE18, mulDiv, mulDivRoundingUp, PIPS } from './fixedPoint';
import type { OrderBooks, SwapPair } from './records';

/** An offer of an order book: so much of the destination coin, for so much of the source coin each. */
export interface Level {
  price: bigint;
  amount: bigint;
}

/** By the levels as they came, which are replaced whenever the book changes. */
const known = new WeakMap<object, Level[]>();

/** The levels in the numbers that quotes are worked out in, best price first. What is no offer is left out. */
export function levelsOf(book?: OrderBookPriceLevels): Level[] {
  if (!book?.priceLevels) return [];
  let levels = known.get(book.priceLevels);
  if (!levels) {
    levels = book.priceLevels
      .map(({ price, amount }) => ({ price: encodeE18(price), amount: encodeE18(amount) }))
      .filter(({ price, amount }) => price > 0n && amount > 0n);
    known.set(book.priceLevels, levels);
  }
  return levels;
}

export const bookKey = ({ sourceCoin, destinationCoin }: SwapPair) => `${destinationCoin}_${sourceCoin}`;

/** How much of the destination one of the source brings at a level's price, after the fee. */
export const swapPriceAfterFee = (price: bigint, feePips: bigint) =>
  mulDiv(mulDivRoundingUp(E18, E18, price), PIPS - feePips, PIPS);

/** The best price of a book after its fee; null for a book without one. */
export function calculateOrderBookBestPriceAfterFee(book: OrderBookPriceLevels | null | undefined, feePips = 0n) {
  const price = encodeE18(book?.priceLevels?.[0]?.price);
  return price > 0n ? swapPriceAfterFee(price, feePips) : null;
}

/** The coins that lead from one coin to another through two books of this map, in the order of the alphabet. */
export const calculateBridgeCoin = (sourceCoin: string, destinationCoin: string, orderBooks: OrderBooks = {}) =>
  Object.keys(orderBooks)
    .map(key => key.split('_'))
    .flatMap(([bridge, source]) => (source === sourceCoin && bridge) || [])
    .filter(bridge => `${destinationCoin}_${bridge}` in orderBooks)
    .sort();
