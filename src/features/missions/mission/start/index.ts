/** The last look at a mission before one begins: what it pays, and by when the work is due. */
import type { PageModule } from '@/navigation';
import { missionOfferDetailsFeature } from '../../offer-details/feature';
import { missionFeature } from '../feature';

export { StartMissionPage as default } from './StartMissionPage';
export const features = [missionFeature, missionOfferDetailsFeature];
export const words: PageModule['words'] = ['missions'];
