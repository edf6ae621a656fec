/*
 * Declares the links page for navigation: its component, the feature that it needs and its words.
 */
import type { PageModule } from '@/navigation';
import { referralLinksFeature } from './feature';

export { ReferralLinksPage as default } from './ReferralLinksPage';
export const features: PageModule['features'] = [referralLinksFeature];
export const words: PageModule['words'] = ['rewards', 'navigationPhone', 'verification'];
