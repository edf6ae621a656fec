import { selectAmmPoolsFromEventPool } from '@/core/market/EventPool';
import type { SwapPoolRoute } from '@/core/market/records';
import { numbersOf } from './livePools';

/** Far more than ordinary numbers err, and far less than anybody would notice. */
const CLOSE = 1e-6;

function sidesOf({ pool_id, zero_for_one }: SwapPoolRoute[number]) {
  const pool = selectAmmPoolsFromEventPool()[pool_id];
  const { held0, held1, traded } = pool ? numbersOf(pool).rough : { held0: 0, held1: 0, traded: 0 };
  return zero_for_one ? { takes: held0, gives: held1, traded } : { takes: held1, gives: held0, traded };
}

/** What a pool holds of both coins, multiplied, is the same before and after a trade. */
const roughOut = (route: SwapPoolRoute, amountIn: number) =>
  route.reduce((paid, hop) => {
    const { takes, gives, traded } = sidesOf(hop);
    return (gives * paid * traded) / (takes + paid * traded);
  }, amountIn);

const roughIn = (route: SwapPoolRoute, amountOut: number) =>
  route.reduceRight((wanted, hop) => {
    const { takes, gives, traded } = sidesOf(hop);
    return wanted < gives ? (takes * wanted) / (gives - wanted) / traded : Number.POSITIVE_INFINITY;
  }, amountOut);

/**
 * The ways that can be the best one, for an amount that is paid or wanted. There may be hundreds: exact arithmetic is
 * kept for those that ordinary numbers cannot tell apart.
 */
export function promisingRoutes(routes: SwapPoolRoute[], amount: bigint, side: 'source' | 'destination') {
  const given = Number(amount) / 1e18;
  const prices = routes.map(route => (side === 'source' ? roughOut(route, given) : 1 / roughIn(route, given)));
  const best = Math.max(...prices.filter(price => price > 0));
  return routes.filter((_, at) => (prices[at] ?? 0) >= best * (1 - CLOSE));
}
