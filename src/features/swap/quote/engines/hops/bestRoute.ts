import type { SwapRoute } from '../records';

type Priced = Pick<SwapRoute, 'BestSwapPrice'>;

/** The route that begins with the best price; of equal ones the first. */
export const findBestRouteInSwapRoutes = <Route extends Priced>(routes: Route[]) =>
  routes.reduce<Route | undefined>(
    (best, route) => (route.BestSwapPrice > (best?.BestSwapPrice ?? 0n) ? route : best),
    undefined,
  );

/** The one that begins with the worst price; of equal ones the last, so that the other one stays the best. */
export const findWorstRouteInSwapRoutes = <Route extends Priced>(routes: Route[]) =>
  routes.reduce<Route | undefined>(
    (worst, route) => (worst && route.BestSwapPrice > worst.BestSwapPrice ? worst : route),
    undefined,
  );
