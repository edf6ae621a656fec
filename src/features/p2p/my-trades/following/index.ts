/** The page of finished trades that the user goes on watching. */
import type { PageModule } from '@/navigation';
import { followedTradesFeature } from '../followed';

export { FollowingPage as default } from './FollowingPage';
export const features: PageModule['features'] = [followedTradesFeature];
export const words: PageModule['words'] = ['p2pTrading'];
