import type { HopParams } from './hops/hop';
import { bridgedWay, calculateSwapRoute, calculateSwapRouteInversely, directWay } from './hops/way';
import type { SwapRoute } from './records';
import { routeEngine } from './routeEngine';

const BRIDGE = 'usdt';

const waysBetween = (params: HopParams) =>
  [directWay(params), params.sourceCoin === BRIDGE ? null : bridgedWay(params, BRIDGE)].filter(way => way !== null);

/** The route with the best price on the whole, if one takes all; of equal ones the direct route. */
const bestOf = (routes: (SwapRoute | null)[], side: 'SourceAmount' | 'DestinationAmount', amount: bigint) =>
  routes
    .filter(route => route !== null)
    .filter(route => route[side] === amount)
    .sort((one, other) => Number(other.AverageSwapPrice - one.AverageSwapPrice))
    .slice(0, 1);

/** Version 4.2: everything goes one way, directly or through usdt. */
export const singleRouteEngine = routeEngine({
  routesFor: (params, amount) =>
    bestOf(
      waysBetween(params).map(way => calculateSwapRoute(way, amount)),
      'SourceAmount',
      amount,
    ),
  routesForInversely: (params, amount) =>
    bestOf(
      waysBetween(params).map(way => calculateSwapRouteInversely(way, amount)),
      'DestinationAmount',
      amount,
    ),
});
