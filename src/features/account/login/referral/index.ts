/*
 * Offers the referral question as a page module with the login feature.
 */
import type { PageModule } from '@/navigation';
import { loginFeature } from '../feature';

export { LoginReferral as default } from './LoginReferral';

export const features = [loginFeature];
export const words: PageModule['words'] = ['account'];
