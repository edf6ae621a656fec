import type Big from 'big.js';
import { Exact } from '../coins';

/** What an order says of the way to its estimate. It comes from outside: anything may stand there. */
export interface Estimate {
  /** The fees on the way. Through an order book there is no pool. */
  route?: unknown;
  /** The amounts on the way. */
  info?: unknown;
}

interface Route {
  source_amount: Big.BigSource;
  hops: { source_coin: string; destination_coin: string }[];
}

const listOf = <Item>(value: unknown) => (Array.isArray(value) ? (value as Item[]) : []);

const stepsOf = ({ route }: Estimate) => listOf<{ pool_id?: unknown } | null>(route);

/** Who asked only the pools is answered only by them. */
export const usesPoolsOnly = (estimate: Estimate) => {
  const steps = stepsOf(estimate);
  return steps.length > 0 && steps.every(step => step?.pool_id);
};
/** One fee for all order books, whichever way, tells of a quote that took them first. */
export const takesBooksFirst = (estimate: Estimate) => {
  const [first] = stepsOf(estimate);
  return !!first && !first.pool_id && !estimate.info;
};

/**
 * How much of an amount goes straight (""), and how much over each other coin. How a hop is then filled is found here. All
 * that goes the same way is one part: else small pieces could be asked for that do not move the price.
 */
export function partsOf({ info }: Estimate, { source, destination }: { source: string; destination: string }) {
  const parts = new Map<string, Big>();
  try {
    for (const { source_amount, hops } of listOf<Route>((info as { routes?: unknown } | null | undefined)?.routes)) {
      const [first, last] = [hops[0], hops.at(-1)];
      const isWhole = first?.source_coin === source && last?.destination_coin === destination && hops.length <= 2;
      const amount = new Exact(source_amount);
      if (!isWhole || amount.lte(0)) return [];
      const over = first === last ? '' : first.destination_coin;
      parts.set(over, amount.plus(parts.get(over) ?? 0));
    }
  } catch {
    return []; // no plan that can be followed: the best way is found without it
  }
  return [...parts];
}
