/** Somebody changes a mission that they offer. Its price stays as it was promised. */
import type { PageModule } from '@/navigation';
import { editMissionOfferFeature } from './feature';

export { EditMissionOfferPage as default } from './EditMissionOfferPage';
export const features = [editMissionOfferFeature];
export const words: PageModule['words'] = ['missions', 'p2pTradeRoom', 'files'];
