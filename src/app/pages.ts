import { pages as catalogue } from '@/catalogue/test-pages/pages';
import { pages as account } from '@/features/account/pages';
import { pages as agency } from '@/features/agency/pages';
import { pages as buy } from '@/features/buy/pages';
import { pages as campaigns } from '@/features/campaigns/pages';
import { pages as company } from '@/features/company/pages';
import { pages as distributors } from '@/features/distributors/pages';
import { pages as forum } from '@/features/forum/pages';
import { pages as home } from '@/features/home/pages';
import { pages as invest } from '@/features/invest/pages';
import { pages as launchpad } from '@/features/launchpad/pages';
import { pages as merchant } from '@/features/merchant/pages';
import { pages as missions } from '@/features/missions/pages';
import { pages as p2p } from '@/features/p2p/pages';
import { pages as prices } from '@/features/prices/pages';
import { pages as rewards } from '@/features/rewards/pages';
import { pages as swap } from '@/features/swap/pages';
import { pages as verification } from '@/features/verification/pages';
import { pages as wallet } from '@/features/wallet/pages';
import { pages as navigation } from '@/navigation/pages';
import type { PageList } from '@/navigation/router/pageList';

/**
 * Every page that exists, by the state whose address opens it; `landing.<area>` is what the front door shows there. Each
 * area lists its own: from then on menus, tabs and links lead to them. A module is fetched when it is first opened.
 */
export const pages: PageList = {
  ...account,
  ...agency,
  ...buy,
  ...campaigns,
  ...catalogue,
  ...company,
  ...distributors,
  ...forum,
  ...home,
  ...invest,
  ...launchpad,
  ...merchant,
  ...missions,
  ...navigation,
  ...p2p,
  ...prices,
  ...rewards,
  ...swap,
  ...verification,
  ...wallet,
};
