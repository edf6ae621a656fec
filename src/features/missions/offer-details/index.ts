/** One mission that is offered: what it pays and asks for, the way into it, and for its owner who wants to do it. */
import type { PageModule } from '@/navigation';
import { loadMissionOffer } from './actions';
import { missionOfferDetailsFeature } from './feature';

export { MissionOfferDetailsPage as default } from './MissionOfferDetailsPage';
export { useLoadMissionOffer } from './useLoadMissionOffer';
export const features = [missionOfferDetailsFeature];
export const words: PageModule['words'] = ['missions', 'coreStatuses', 'p2pTrading'];
export const refresh: PageModule['refresh'] = ({ params: { id } }, refreshingScreen) =>
  loadMissionOffer({ id, refreshingScreen });
