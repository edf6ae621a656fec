import { routes as catalogue } from '@/catalogue/test-pages/routes';
import { routes as account } from '@/features/account/routes';
import { routes as agency } from '@/features/agency/routes';
import { routes as buy } from '@/features/buy/routes';
import { routes as campaigns } from '@/features/campaigns/routes';
import { routes as distributors } from '@/features/distributors/routes';
import { routes as forum } from '@/features/forum/routes';
import { routes as home } from '@/features/home/routes';
import { routes as invest } from '@/features/invest/routes';
import { routes as launchpad } from '@/features/launchpad/routes';
import { routes as merchant } from '@/features/merchant/routes';
import { routes as missions } from '@/features/missions/routes';
import { routes as prices } from '@/features/prices/routes';
import { routes as rewards } from '@/features/rewards/routes';
import { routes as swap } from '@/features/swap/routes';
import { routes as verification } from '@/features/verification/routes';
import { routes as wallet } from '@/features/wallet/routes';
import { routes as navigation } from '@/navigation/pages/routes';
import { isTestEnv } from '@/platform/target';

/** The addresses of all other pages, each area's own. */
export const laterRoutes = () => ({
  ...account,
  ...agency,
  ...buy,
  ...campaigns,
  ...distributors,
  ...forum,
  ...home,
  ...invest,
  ...launchpad,
  ...merchant,
  ...missions(),
  ...prices,
  ...rewards,
  ...swap,
  ...verification,
  ...wallet(),
  ...navigation,
  ...((isTestEnv ? catalogue : {}) as typeof catalogue),
});
