import { getServerEnvFromStore } from '@/core/env';
import type { RouteDefinition, RoutesMap } from '@/core/location/records';
import { isTestEnv } from '@/platform/target';
import { accountRoutes } from './account';
import { communityRoutes } from './community';
import { companyRoutes } from './company';
import { forumAreaRoutes, forumRoutes } from './forum';
import { investRoutes, lendingRoutes } from './invest';
import { landingRoutes } from './landing';
import { merchantRoutes } from './merchant';
import { missionRoutes } from './missions';
import { p2pRoutes } from './p2p';
import { settingsRoutes } from './settings';
import { tradingAreaRoutes, tradingRoutes } from './trading';
import { testRoutes, utilityRoutes } from './utility';
import { walletRoutes } from './wallet';

const build = () => ({
  ...landingRoutes,
  ...p2pRoutes,
  ...accountRoutes,
  ...settingsRoutes,
  ...walletRoutes(),
  ...tradingRoutes,
  ...investRoutes,
  ...merchantRoutes,
  ...companyRoutes,
  ...forumRoutes,
  ...((getServerEnvFromStore('mission_offers_feature_enabled') ? missionRoutes : {}) as typeof missionRoutes),
  ...communityRoutes,
  ...utilityRoutes,
  ...((isTestEnv ? testRoutes : {}) as typeof testRoutes),
  // Last, because nearly every address would fit them.
  ...lendingRoutes,
  ...tradingAreaRoutes,
  ...forumAreaRoutes,
});

/** Every state of the exchange. */
export type RouteState = keyof ReturnType<typeof build>;

let routes: RoutesMap | undefined;

/**
 * The whole table, in the order in which addresses are tried. It is built at the first question, when the server
 * environment has said which currencies and areas there are, and then stays.
 */
export function getRoutesMap(): RoutesMap {
  routes ??= build();
  return routes;
}

export const routeOf = (type: string): RouteDefinition | undefined => {
  const all = getRoutesMap();
  return Object.hasOwn(all, type) ? all[type] : undefined;
};
