/*
 * Offers the sent-link page as a page module with the login feature.
 */
import type { PageModule } from '@/navigation';
import { loginFeature } from '../feature';

export { LoginProceed as default } from './LoginProceed';

export const features = [loginFeature];
export const words: PageModule['words'] = ['account'];
