import { E18, minOf, mulDiv } from '../fixedPoint';
import type { SwapRoute } from '../records';
import { bestPriceOf, type Way } from './way';

/** The ways that an amount can go, and what each of them was given so far. */
interface Offer {
  way: Way;
  /** What one brings on it. It only falls while the way fills, so that this is the most that a portion can bring. */
  price: bigint;
  route: SwapRoute | null;
}

interface Spreading {
  /** Whether the amount is what is paid, or what is wanted. */
  side: 'SourceAmount' | 'DestinationAmount';
  routeFor(way: Way, amount: bigint): SwapRoute | null;
}

const empty = { SourceAmount: 0n, DestinationAmount: 0n };

/** Gives portion after portion to the way that brings most for it, and returns what none of them can take. */
function deal(offers: Offer[], amount: bigint, portion: bigint, { side, routeFor }: Spreading) {
  const open = offers.map(offer => Object.assign(offer, { price: bestPriceOf(offer.way) }));
  let left = amount;
  while (left > 0n) {
    // Few have to be asked: the dear ones wait until the others have become as dear.
    const [best, next] = open.sort((one, other) => Number(other.price - one.price));
    if (!best) break;
    const before = best.route ?? empty;
    const route = routeFor(best.way, before[side] + minOf(left, portion));
    if (!route || route[side] <= before[side]) {
      open.shift();
      continue;
    }
    const brought = route.DestinationAmount - before.DestinationAmount;
    best.price = mulDiv(brought, E18, route.SourceAmount - before.SourceAmount);
    if (next && best.price < next.price) continue;
    best.route = route;
    left -= route[side] - before[side];
  }
  return left;
}

/** Takes the last portion of each way back, and returns how much that is. */
function takeBack(offers: Offer[], portion: bigint, { side, routeFor }: Spreading) {
  let taken = 0n;
  for (const offer of offers) {
    const { [side]: filled } = offer.route ?? empty;
    const kept = filled > portion ? filled - portion : 0n;
    offer.route = kept ? routeFor(offer.way, kept) : null;
    taken += filled - kept;
  }
  return taken;
}

/**
 * Spreads an amount over all ways that better its price, by whole per cents: first by tenths, then the last tenth of each
 * way once more. There are no routes when there is too little on offer.
 */
export function spread(ways: Way[], amount: bigint, spreading: Spreading) {
  const offers: Offer[] = ways.map(way => ({ way, price: 0n, route: null }));
  const [tenth, hundredth] = [amount / 10n + 1n, amount / 100n + 1n];
  const leftOver = deal(offers, amount, tenth, spreading);
  const rest = leftOver + takeBack(offers, tenth, spreading);
  if (deal(offers, rest, hundredth, spreading) > 0n) return [];
  return offers.flatMap(({ route }) => route ?? []);
}
