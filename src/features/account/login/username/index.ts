/*
 * Ties the username page to the login feature and the 'account' words.
 */
import type { PageModule } from '@/navigation';
import { loginFeature } from '../feature';

export { LoginUsername as default } from './LoginUsername';

export const features = [loginFeature];
export const words: PageModule['words'] = ['account'];
