import { type Amount, add, multiply } from '@/core/amounts';
import { get } from '@/core/http';
import { defineLoad } from '@/core/load';
import type { PoolState } from '@/core/market';

/** In percent; each pair has its own. */
interface SwapFees {
  atMarketPrice: number[];
  atOwnPrice: number[];
}

/** The most that a swap costs which no single pair brings about: it takes two steps, and pays for each. */
const inTwoSteps = (fees: number[]) => {
  const [most, next] = [...fees].sort((a, b) => b - a);
  return most === undefined || next === undefined ? [] : [add(most, next)];
};

/** Each pair's book takes a fee, and so does each pool. At the market's price a swap goes through whatever gives more. */
export const swapFees = defineLoad<SwapFees>('swapFees', async () => {
  const [pools, books] = await Promise.all([
    get<{ amm_pools: PoolState[] }>('/api/v1/amm_pools'),
    get<Record<string, Amount>>('/api/v1/order_books'),
  ]);
  const ofPools = pools.amm_pools.map(({ fee = 0 }) => multiply(fee, 100));
  const ofBooks = Object.values(books).map(Number);
  const ofSteps = [...ofPools, ...ofBooks];
  return { atMarketPrice: [...ofSteps, ...inTwoSteps(ofSteps)], atOwnPrice: ofBooks };
});
