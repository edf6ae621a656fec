import { account } from './account/features';
import { buy } from './buy/features';
import { campaigns } from './campaigns/features';
import { company } from './company/features';
import { faults } from './core/faults';
import { ownPictures } from './core/ownPictures';
import { people } from './core/people';
import { plainAmounts } from './core/plainAmounts';
import { plainTexts } from './core/plainTexts';
import { requestKeys } from './core/requestKeys';
import type { SandboxFeature } from './core/sandbox';
import { distributors } from './distributors/features';
import { environment } from './environment';
import { forum } from './forum/features';
import { home } from './home/features';
import { invest } from './invest/features';
import { launchpad } from './launchpad/features';
import { legacyShell } from './legacy-shell';
import { marketData } from './market';
import { merchant } from './merchant/features';
import { missions } from './missions/features';
import { p2p } from './p2p/features';
import { rewards } from './rewards/features';
import { services } from './services/features';
import { swap } from './swap/features';
import { verification } from './verification/features';
import { wallet } from './wallet/features';
import { fiat } from './wallet/fiat/features';

/** Everything that is played here, by area. Faults stand before all requests, and people before what they own. */
export const features: SandboxFeature[] = [
  faults,
  requestKeys,
  plainAmounts,
  plainTexts,
  ownPictures,
  people,
  environment,
  marketData,
  ...account,
  ...verification,
  ...p2p,
  ...wallet,
  ...fiat,
  ...swap,
  ...buy,
  ...services,
  legacyShell,
  ...company,
  ...campaigns,
  ...rewards,
  ...home,
  ...forum,
  ...invest,
  ...merchant,
  ...missions,
  ...launchpad,
  ...distributors,
];
