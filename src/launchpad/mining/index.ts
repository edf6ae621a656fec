/** The exchange's own coin, and the mining of it. */
import { publicReviewsFeature } from '@/company/public-reviews';
import { postSeriesFeature } from '@/forum/series/feature';
import { bannersFeature } from '@/home/banners';
import type { PageModule } from '@/navigation';
import { miningFeature } from './feature';
import { roomsFeature } from './rooms';

export { ChainCoinLandingView as default } from './ChainCoinLandingView';
/**
 * The landing page lists more than mining and its rooms: banners, a series of posts and public
 * reviews come from other parts of the app, and their features are named here along with the
 * page's own.
 */
export const features: PageModule['features'] = [
  miningFeature,
  roomsFeature,
  bannersFeature,
  postSeriesFeature,
  publicReviewsFeature,
];
export const words: PageModule['words'] = ['mining', 'landings', 'company', 'phone', 'wallet'];
