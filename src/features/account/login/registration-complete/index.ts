/*
 * Offers the page of a freshly opened account as a page module with the login feature.
 */
import type { PageModule } from '@/navigation';
import { loginFeature } from '../feature';

export { LoginRegistrationComplete as default } from './LoginRegistrationComplete';

export const features = [loginFeature];
export const words: PageModule['words'] = ['account'];
