import { checkAmmSwapAvailableForCoins, routesBetween, selectIsAmmPoolEmpty } from '../pools/availability';
import { findBestSwapInverselyRoute, findBestSwapRoute } from '../pools/routeTrial';
import type { PoolQuoteParams } from '../records';

/** The ways through the pools between the coins; none while no pool is known. */
const waysBetween = (pair: PoolQuoteParams) =>
  selectIsAmmPoolEmpty() || !checkAmmSwapAvailableForCoins(pair) ? [] : routesBetween(pair);

/** What the best way through the pools alone brings for an amount; nothing when there is none. */
export const bestDestination = (params: PoolQuoteParams, amountIn: bigint) =>
  findBestSwapRoute({ swapRoutes: waysBetween(params), amountIn, feeIncluded: params.feeIncluded });

/** What the best way through the pools alone takes for an amount; nothing when they hold too little. */
export const bestSource = (params: PoolQuoteParams, amountOut: bigint) =>
  findBestSwapInverselyRoute({ swapRoutes: waysBetween(params), amountOut, feeIncluded: params.feeIncluded });
