import { firstRoutes as account } from '@/features/account/firstRoutes';
import { firstRoutes as company } from '@/features/company/firstRoutes';
import { firstRoutes as home } from '@/features/home/firstRoutes';
import { firstRoutes as missions } from '@/features/missions/firstRoutes';
import { firstRoutes as p2p } from '@/features/p2p/firstRoutes';
import { firstRoutes as rewards } from '@/features/rewards/firstRoutes';
import { firstRoutes as wallet } from '@/features/wallet/firstRoutes';
import { firstRoutes as navigation } from '@/navigation/pages/firstRoutes';

/** Where the front door and the market lead a stranger. Each byte here makes the first screen wait. */
export const firstRoutes = {
  ...home,
  ...p2p,
  ...rewards,
  ...account,
  ...wallet,
  ...company,
  ...missions,
  ...navigation,
};

export type FirstRoutes = typeof firstRoutes;
