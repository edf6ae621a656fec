import type { FirstRoutes } from '@/app/firstRoutes';
import type { laterRoutes } from '@/app/laterRoutes';
import type { RouteDefinition, RoutesMap } from '@/core/location/records';

type LaterRoutes = typeof laterRoutes;

/** Every state of the exchange. */
export type RouteState = keyof FirstRoutes | keyof ReturnType<LaterRoutes>;

let first: RoutesMap = {};
let fetchLater: (() => Promise<{ laterRoutes: LaterRoutes }>) | undefined;
let later: LaterRoutes | undefined;
let whole: RoutesMap | undefined;

/** Names the addresses that the first screens lead to, and where the others come from. Said once, at start-up. */
export function offerRoutes(routes: FirstRoutes, fetchOthers?: typeof fetchLater) {
  first = routes;
  fetchLater = fetchOthers;
}

export const joinRoutes = (routes: LaterRoutes) => {
  later = routes;
};

/** To be awaited before the address of just any page is needed: the market does not wait for them. */
export async function completeRoutes() {
  if (!later && fetchLater) joinRoutes((await fetchLater()).laterRoutes);
}

/**
 * The table, in the order in which addresses are tried. It is built when the later routes are there and somebody asks: by
 * then the server environment has said which currencies and areas there are. Then it stays.
 */
export function getRoutesMap(): RoutesMap {
  if (!later) return first;
  whole ??= { ...first, ...areasLast(later()) };
  return whole;
}

/** What counts only in its own area comes last, because nearly every address would fit it. */
const areasLast = (routes: RoutesMap) =>
  Object.fromEntries(
    Object.entries(routes).sort(([, one], [, other]) => Number(Boolean(one.modes)) - Number(Boolean(other.modes))),
  );

export const routeOf = (type: string): RouteDefinition | undefined => {
  const all = getRoutesMap();
  return Object.hasOwn(all, type) ? all[type] : undefined;
};
