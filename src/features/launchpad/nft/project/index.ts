import { accountsFeature } from '@/core/accounts/feature';
import { swapCreateFeature } from '@/features/swap/quote/create';
import type { PageModule } from '@/navigation';
import { pollProject } from '../actions';
import { artuvoProjectFeature } from '../feature';
import { nftTradingFeature } from '../trading/feature';

/** One creative project: its story, its NFTs and who trades them. */
export { ArtuvoProjectPage as default } from './ArtuvoProjectPage';
export const features: PageModule['features'] = [
  accountsFeature,
  artuvoProjectFeature,
  nftTradingFeature,
  swapCreateFeature,
];
export const words: PageModule['words'] = [
  'launchpadPages',
  'launchpadMarket',
  'launchpadProjects',
  'coreStatuses',
  'swap',
  'wallet',
];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => pollProject({ refreshingScreen });
