/*
 * Ties the token page to the login feature and the 'account' words.
 */
import type { PageModule } from '@/navigation';
import { loginFeature } from '../feature';

export { LoginTokenPage as default } from './LoginTokenPage';

export const features = [loginFeature];
export const words: PageModule['words'] = ['account'];
