import type { ListedPool } from '@/features/swap/liquidity/records';
import { type PageQuery, pageOf } from '../core/paging';
import type { SandboxFeature } from '../core/sandbox';
import { marketPrices } from './market';
import { poolStates } from './pools';

type Query = PageQuery & Partial<Record<'sort_field' | 'sort_order' | 'search_text', string>>;

/** One pool on a way from a coin to another. */
interface RouteStep {
  pool_id: number;
  zero_for_one: boolean;
}

/** Every way through one pool or two, by what is paid and what is got: "btc_usdt". */
export function swapRoutes(pools: ListedPool[]) {
  const hops = pools.flatMap(({ id, token0, token1 }) => [
    { from: token0, to: token1, step: { pool_id: id, zero_for_one: true } },
    { from: token1, to: token0, step: { pool_id: id, zero_for_one: false } },
  ]);
  const routes: Record<string, RouteStep[][]> = {};
  const add = (from: string, to: string, steps: RouteStep[]) => {
    const key = `${from}_${to}`;
    routes[key] = [...(routes[key] ?? []), steps];
  };
  for (const { from, to, step } of hops) add(from, to, [step]);
  for (const first of hops)
    for (const second of hops)
      if (second.from === first.to && second.to !== first.from) add(first.from, second.to, [first.step, second.step]);
  return routes;
}

const found = (pools: ListedPool[], { sort_field, sort_order, search_text = '' }: Query) => {
  const wanted = search_text.trim().toUpperCase();
  const matching = pools.filter(({ name }) => name.includes(wanted));
  if (sort_field !== 'apr') return matching;
  const direction = sort_order === 'asc' ? 1 : -1;
  return matching.sort((one, other) => direction * (Number(one.apr) - Number(other.apr)));
};

/** The liquidity pools: all of them with the ways that they open, or page by page as people read them. */
export const poolRequests: SandboxFeature = sandbox => {
  const market = marketPrices(sandbox);
  sandbox.api.get<{ Querystring: Query }>('/api/v1/amm_pools', async ({ query }) => {
    const pools = poolStates(market);
    const { per_page = String(pools.length) } = query;
    const { items, meta } = pageOf(found(pools, query), { ...query, per_page });
    return { amm_pools: items, meta, ...(!query.per_page && { swap_routes: swapRoutes(pools) }) };
  });
};
