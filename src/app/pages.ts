import { pages as account } from '@/account/pages';
import { pages as buy } from '@/buy/pages';
import { pages as campaigns } from '@/campaigns/pages';
import { pages as catalogue } from '@/catalogue/test-pages/pages';
import { pages as company } from '@/company/pages';
import { pages as distributors } from '@/distributors/pages';
import { pages as forum } from '@/forum/pages';
import { pages as home } from '@/home/pages';
import { pages as invest } from '@/invest/pages';
import { pages as launchpad } from '@/launchpad/pages';
import { pages as merchant } from '@/merchant/pages';
import { pages as missions } from '@/missions/pages';
import { pages as navigation } from '@/navigation/pages';
import type { PageList } from '@/navigation/router/pageList';
import { pages as p2p } from '@/p2p/pages';
import { pages as prices } from '@/prices/pages';
import { pages as rewards } from '@/rewards/pages';
import { pages as swap } from '@/swap/pages';
import { pages as verification } from '@/verification/pages';
import { pages as wallet } from '@/wallet/pages';

/**
 * Every page that exists, by the state whose address opens it; `landing.<area>` is what the front door shows there. Each
 * area lists its own: from then on menus, tabs and links lead to them. A module is fetched when it is first opened.
 */
export const pages: PageList = {
  ...account,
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
