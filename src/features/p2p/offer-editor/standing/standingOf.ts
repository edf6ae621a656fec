import type { OfferRecord, OfferType } from '../../offers/records';

export interface Standing {
  /** What the best of the others costs or brings. */
  bestPrice: number;
  /** From 1 on; nothing when it stands below all offers that are known. */
  place?: number;
  /** With the offer itself. */
  count: number;
}

interface Market {
  offers: OfferRecord[];
  count: number;
  priceOf(offer: OfferRecord): number;
}

/** Prices are worked out from rates: a difference as small as this comes of it. */
const NEXT_TO_NOTHING = 1e-6;

/** Where an offer at this price stands in the market. Nothing while it has no price, or nobody else is there. */
export function standingOf(side: OfferType, price: number, { offers, count, priceOf }: Market): Standing | undefined {
  const prices = offers.map(priceOf).filter(one => one > 0);
  if (!(price > 0) || prices.length === 0) return undefined;
  const isBetter = (one: number) =>
    side === 'sell' ? one < price * (1 - NEXT_TO_NOTHING) : one > price * (1 + NEXT_TO_NOTHING);
  const better = prices.filter(isBetter).length;
  const isBelowAll = better === prices.length && count > offers.length;
  return {
    bestPrice: side === 'sell' ? Math.min(...prices) : Math.max(...prices),
    place: isBelowAll ? undefined : better + 1,
    count: count + 1,
  };
}
