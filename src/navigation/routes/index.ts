import type { RouteDefinition, RoutesMap } from '@/core/location/records';
import { accountRoutes } from './account';
import { arrivedRoutes } from './arrival';
import { companyRoutes } from './company';
import { landingRoutes } from './landing';
import type { laterRoutes } from './laterRoutes';
import { p2pRoutes } from './p2p';

export { completeRoutes } from './arrival';

const firstRoutes = { ...landingRoutes, ...p2pRoutes, ...accountRoutes, ...companyRoutes };

/** Every state of the exchange. */
export type RouteState = keyof typeof firstRoutes | keyof ReturnType<typeof laterRoutes>;

let routes: RoutesMap = firstRoutes;
let joined: typeof laterRoutes | undefined;

/**
 * The table, in the order in which addresses are tried. It is built when the later routes are there and somebody asks: by
 * then the server environment has said which currencies and areas there are. Then it stays.
 */
export function getRoutesMap(): RoutesMap {
  const later = arrivedRoutes();
  if (later && later !== joined) {
    joined = later;
    routes = { ...firstRoutes, ...later() };
  }
  return routes;
}

export const routeOf = (type: string): RouteDefinition | undefined => {
  const all = getRoutesMap();
  return Object.hasOwn(all, type) ? all[type] : undefined;
};
