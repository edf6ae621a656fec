import { createSelector } from 'reselect';
import { selectServerEnv } from '@/core/env';
import type { SwapPoolRoute } from '@/core/market/records';
import type { RootState } from '@/core/store';
import { getDestinationCoinsToSwap } from '../engines';

interface Options {
  swapRoutes?: Record<string, SwapPoolRoute[]>;
}

/** Coins that lead somewhere through the pools alone: no order book takes them. */
export const selectAmmOnlySourceCoins = createSelector(
  [
    (_: RootState, { swapRoutes }: Options) => swapRoutes,
    (state: RootState) => selectServerEnv(state, 'liquidity_filters'), // what the order books take
  ],
  (swapRoutes = {}) =>
    [...new Set(Object.keys(swapRoutes).map(key => key.split('_')[0] as string))].filter(
      coin => getDestinationCoinsToSwap(coin).length === 0,
    ),
);
