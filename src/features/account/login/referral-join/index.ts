/*
 * Offers the page behind a referral link as a page module with the login feature.
 */
import type { PageModule } from '@/navigation';
import { loginFeature } from '../feature';

export { LoginReferralJoin as default } from './LoginReferralJoin';

export const features = [loginFeature];
export const words: PageModule['words'] = ['account'];
