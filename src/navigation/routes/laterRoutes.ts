import { getServerEnvFromStore } from '@/core/env';
import { isTestEnv } from '@/platform/target';
import { communityRoutes } from './community';
import { forumAreaRoutes, forumRoutes } from './forum';
import { introductionRoutes } from './introductions';
import { investRoutes, lendingRoutes } from './invest';
import { merchantRoutes } from './merchant';
import { missionRoutes } from './missions';
import { settingsRoutes } from './settings';
import { tradingAreaRoutes, tradingRoutes } from './trading';
import { testRoutes, utilityRoutes } from './utility';
import { walletRoutes } from './wallet';

/** The addresses that nothing on the market leads a stranger to. A new area joins here. */
export const laterRoutes = () => ({
  ...settingsRoutes,
  ...walletRoutes(),
  ...tradingRoutes,
  ...investRoutes,
  ...merchantRoutes,
  ...forumRoutes,
  ...((getServerEnvFromStore('mission_offers_feature_enabled') ? missionRoutes : {}) as typeof missionRoutes),
  ...communityRoutes,
  ...introductionRoutes,
  ...utilityRoutes,
  ...((isTestEnv ? testRoutes : {}) as typeof testRoutes),
  // Last, because nearly every address would fit them.
  ...lendingRoutes,
  ...tradingAreaRoutes,
  ...forumAreaRoutes,
});
