/*
 * Hands the navigation the page as default export, with the feature and word groups it needs.
 */
import type { PageModule } from '@/navigation';
import { referralProgramFeature } from '../feature';

export { ReferralProgramPage as default } from './ReferralProgramPage';
export const features: PageModule['features'] = [referralProgramFeature];
export const words: PageModule['words'] = ['rewards', 'rewardsGifts', 'navigationPhone'];
