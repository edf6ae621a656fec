/*
 * Page module of Google's callback; it brings the login feature that handles
 * `requestLoginAlternate`.
 */
import type { PageModule } from '@/navigation';
import { loginFeature } from '../feature';

export { GoogleOauthCallbackView as default } from './GoogleOauthCallbackView';

export const features = [loginFeature];
export const words: PageModule['words'] = ['account'];
