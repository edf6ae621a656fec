import { EventPool } from '@/core/market/EventPool';
import type { SwapPoolRoute } from '@/core/market/records';
import type { SwapPair } from '../records';

/** The pools as the market last told of them. */
export const selectAmmPools = () => EventPool.ammPools.getState().states;
export const selectAmmPool = (id: number | string) => selectAmmPools()[id];
export const selectAmmPoolIds = () => EventPool.ammPools.getState().ids;
export const selectIsAmmPoolEmpty = () => selectAmmPoolIds().length === 0;
/** The ways through the pools, by "btc_usdt": what is paid, what is got. Absent until they are loaded. */
export const selectSwapRoutes = () => EventPool.swapRoutes.getState().routes;

export const routesBetween = ({ sourceCoin, destinationCoin }: SwapPair) =>
  selectSwapRoutes()?.[`${sourceCoin}_${destinationCoin}`.toLowerCase()] ?? [];

/** Whether the pools turn one coin into the other. */
export const checkAmmSwapAvailableForCoins = (pair: SwapPair) => routesBetween(pair).length > 0;
/** An order that waits for its price is filled by the same pools. */
export const checkAmmLimitOrderAvailableForCoins = checkAmmSwapAvailableForCoins;

type SwapRoutes = Record<string, SwapPoolRoute[]> | undefined;

/** Where the pools lead from a coin. The list stays the same one while the routes do. */
export function createGetDestinationCoinsToSwapAmm() {
  let last: { swapRoutes: SwapRoutes; sourceCoin: string; coins: string[] } | undefined;
  return ({ swapRoutes, sourceCoin }: { swapRoutes: SwapRoutes; sourceCoin: string }) => {
    if (last?.swapRoutes !== swapRoutes || last?.sourceCoin !== sourceCoin) {
      const found = Object.entries(swapRoutes ?? {}).filter(([, routes]) => routes.length > 0);
      const pairs = found.map(([key]) => key.split('_'));
      const coins = pairs.flatMap(([source, destination]) => (source === sourceCoin && destination) || []);
      last = { swapRoutes, sourceCoin, coins };
    }
    return last.coins;
  };
}
