import { coinsNextTo } from './hops/coinsNextTo';
import type { HopParams } from './hops/hop';
import { spread } from './hops/spread';
import { bridgedWay, calculateSwapRoute, calculateSwapRouteInversely, directWay } from './hops/way';
import { routeEngine } from './routeEngine';

/** The direct way, then one through each bridge coin. No two of them share a pool or an order book. */
const waysBetween = (params: HopParams) =>
  [
    directWay(params),
    ...coinsNextTo(params.sourceCoin, params.orderBooks).map(bridgeCoin => bridgedWay(params, bridgeCoin)),
  ].filter(way => way !== null);

/** Version 4: an amount goes every way that betters its price. */
export const manyRoutesEngine = routeEngine({
  routesFor: (params, amount) =>
    spread(waysBetween(params), amount, { side: 'SourceAmount', routeFor: calculateSwapRoute }),
  routesForInversely: (params, amount) =>
    spread(waysBetween(params), amount, { side: 'DestinationAmount', routeFor: calculateSwapRouteInversely }),
});
