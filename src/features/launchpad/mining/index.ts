/** The exchange's own coin, and the mining of it. */
import { publicReviewsFeature } from '@/features/company/public-reviews';
import { postSeriesFeature } from '@/features/forum/series/feature';
import { bannersFeature } from '@/features/home/banners';
import type { PageModule } from '@/navigation';
import { miningFeature } from './feature';
import { roomsFeature } from './rooms';

export { ChainCoinLandingView as default } from './ChainCoinLandingView';
/**
 * Besides mining and rooms, the page draws banners, forum posts and reviews. Those sections come
 * from elsewhere in the app, and their features have to be registered here too.
 */
export const features: PageModule['features'] = [
  miningFeature,
  roomsFeature,
  bannersFeature,
  postSeriesFeature,
  publicReviewsFeature,
];
export const words: PageModule['words'] = [
  'launchpadMining',
  'homeLandings',
  'company',
  'navigationPhone',
  'wallet',
  'files',
];
