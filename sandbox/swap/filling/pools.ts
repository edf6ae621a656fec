import type Big from 'big.js';
import { bookKeys, bookLevels } from '../../market/levels';
import type { Market } from '../../market/market';
import { poolStates } from '../../market/pools';
import { Exact } from '../coins';
import { fillBooksFirst } from './booksFirst';
import { type Estimate, partsOf, takesBooksFirst, usesPoolsOnly } from './estimate';
import { type Filled, nothing, together } from './filled';
import { fillHop, type Place } from './hop';

export interface PoolSwap {
  source: string;
  destination: string;
  paid: Big;
  /** How the app came to what it promised. */
  estimate?: Estimate;
}

/** Where coins are exchanged for each other, and on which ways. */
function waysThrough(market: Market, withBooks: boolean) {
  const pools = poolStates(market);
  const placeOf = (source: string, destination: string): Place | undefined => {
    const pool = pools.find(({ token0, token1 }) =>
      token0 === source ? token1 === destination : token1 === source && token0 === destination,
    );
    const levels = withBooks ? bookLevels(market, `${destination}_${source}`) : [];
    return pool || levels.length > 0 ? { source, pool, levels } : undefined;
  };
  const coins = new Set([
    ...pools.flatMap(({ token0, token1 }) => [token0, token1]),
    ...bookKeys.flatMap(key => key.split('_')),
  ]);
  return {
    /** Straight, or over one other coin. */
    way(source: string, destination: string, over?: string): Place[] | undefined {
      const hops = over ? [placeOf(source, over), placeOf(over, destination)] : [placeOf(source, destination)];
      return hops.every(hop => hop !== undefined) ? hops : undefined;
    },
    bridges: [undefined, ...coins],
  };
}

function fillAlong(way: Place[], paid: Big): Filled | undefined {
  let got = paid;
  /** The part of the amount that the fees leave. */
  let kept = new Exact(1);
  const fees: Filled['fees'] = [];
  for (const place of way) {
    const hop = fillHop(place, got);
    if (!hop) return undefined;
    kept = kept.times(got.minus(hop.fee)).div(got);
    fees.push({ amount: hop.fee, token: place.source });
    got = hop.got;
  }
  return { got, gross: got.div(kept), fees };
}

/** So little that it moves no price. */
const LITTLE = new Exact('1e-8');

/**
 * What an amount brings through the pools and the order books beside them: on the ways that the estimate went, else on the
 * one that brings the most. Nothing when nobody takes all of it.
 */
export function fillInPools(market: Market, { source, destination, paid, estimate = {} }: PoolSwap) {
  const booksFirst = takesBooksFirst(estimate);
  const { way, bridges } = waysThrough(market, !booksFirst && !usesPoolsOnly(estimate));
  const fill = (amount: Big, over?: string) => {
    const places = way(source, destination, over);
    return places && fillAlong(places, amount);
  };
  const fillBest = (amount: Big) => {
    const [best] = bridges.flatMap(over => fill(amount, over) ?? []).sort((one, other) => other.got.cmp(one.got));
    return best;
  };

  if (booksFirst) {
    const poolRate = fillBest(LITTLE)?.got.div(LITTLE) ?? new Exact(0);
    const { filled, rest } = fillBooksFirst(market, source, destination, paid, poolRate);
    if (rest.eq(0)) return filled;
    const inPools = fillBest(rest);
    return inPools && together(filled, inPools);
  }
  const parts = partsOf(estimate, { source, destination });
  const planned = parts.reduce((sum, [, part]) => sum.plus(part), new Exact(0));
  const filled = parts.map(([over, part]) => fill(paid.times(part).div(planned), over));
  if (parts.length > 0 && filled.every(part => part !== undefined)) return filled.reduce(together, nothing);
  return fillBest(paid);
}
