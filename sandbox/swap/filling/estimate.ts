import type Big from 'big.js';
import { Exact } from '../coins';

/** What an order says of the way to its estimate. It comes from outside: anything may stand there. */
export interface Estimate {
  /** The fees on the way. Through an order book there is no pool. */
  route?: unknown;
  info?: unknown;
}

interface PlannedRoute {
  source_amount: Big.BigSource;
  hops: { source_coin: string; destination_coin: string }[];
}

const listOf = <Item>(value: unknown) => (Array.isArray(value) ? (value as Item[]) : []);

/** Who asked only the pools is answered only by them. */
export function usesBooks({ route }: Estimate) {
  const steps = listOf<{ pool_id?: unknown } | null>(route);
  return steps.length === 0 || steps.some(step => !step?.pool_id);
}

/**
 * Over which coins the amount goes, and which part of it each time. Ways that share a coin are one way: else somebody could
 * cut an amount into small pieces that do not move the price.
 */
export function sharesOf({ info }: Estimate, { source, destination }: { source: string; destination: string }) {
  const routes = listOf<PlannedRoute>((info as { routes?: unknown } | null | undefined)?.routes);
  const parts = new Map<string, Big>();
  try {
    for (const { source_amount, hops } of routes) {
      const [first, second] = hops;
      const isWhole = first?.source_coin === source && hops.at(-1)?.destination_coin === destination;
      const amount = new Exact(source_amount);
      if (!isWhole || hops.length > 2 || amount.lte(0)) return [];
      const over = second ? first.destination_coin : '';
      parts.set(over, amount.plus(parts.get(over) ?? 0));
    }
  } catch {
    return []; // no plan that can be followed: the best way is found without it
  }
  const all = [...parts.values()].reduce((sum, part) => sum.plus(part), new Exact(0));
  return [...parts].map(([over, part]) => ({ over: over || undefined, share: part.div(all) }));
}
