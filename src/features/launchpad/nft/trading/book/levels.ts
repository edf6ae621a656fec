import { type Amount, add, multiply } from '@/core/amounts';
import type { NftPriceLevel } from '../records';

/** The level whose price is beyond all others; nothing of none. */
const furthest = (levels: NftPriceLevel[], isBeyond: (price: number, other: number) => boolean) =>
  levels.reduce<Amount | undefined>(
    (found, { price }) => (found === undefined || isBeyond(Number(price), Number(found)) ? price : found),
    undefined,
  );

export const findHighestPrice = (levels: NftPriceLevel[]) => furthest(levels, (price, other) => price > other);
export const findLowestPrice = (levels: NftPriceLevel[]) => furthest(levels, (price, other) => price < other);

/** What so many NFTs cost right now, the cheapest first; nothing when fewer are offered. */
export function costOf(quantity: Amount | undefined, sellLevels: NftPriceLevel[]) {
  let rest = Number(quantity);
  if (!(rest > 0)) return undefined;
  let total = 0;
  for (const { price, amount } of [...sellLevels].sort((one, other) => Number(one.price) - Number(other.price))) {
    const part = Math.min(rest, Number(amount));
    total = add(total, multiply(price, part));
    rest -= part;
    if (rest === 0) return total;
  }
  return undefined;
}
