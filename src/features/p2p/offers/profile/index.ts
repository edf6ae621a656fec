/** The page of a trader, and the pieces of it that others show. */
import type { PageModule } from '@/navigation';
import { offersFeatures } from '../feature';
import { loadPublicProfile } from './actions';
import { profileFeature } from './feature';

export { Profile as default } from './Profile';
export { ProfileBlocking } from './ProfileBlocking';
export { ProfileFeedbackContents } from './ProfileFeedbackContents';
export { ProfileFeedbacks } from './ProfileFeedbacks';
export { selectProfileSummary } from './slices';

/**
 * The page draws the trader's offers too, so it needs the features of the offers besides its own.
 */
export const features = [...offersFeatures, profileFeature];
export const words: PageModule['words'] = ['p2pOffer', 'p2pTrading', 'verification', 'coreStatuses'];
/**
 * Asks for the same trader again, or for the reader if the address has no name. refreshingScreen
 * goes along for endsRefresh, which wraps the saga that answers this action.
 */
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  loadPublicProfile({ username: params.username, refreshingScreen });
