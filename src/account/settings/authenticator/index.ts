/** The second factor: codes from an authenticator app. */
import type { PageModule } from '@/navigation';
import { askOtpFeature } from '../ask-otp';
import { authenticatorFeature } from './feature';

export { AuthenticatorPage as default } from './AuthenticatorPage';

export const features = [authenticatorFeature, askOtpFeature];
export const words: PageModule['words'] = ['account'];
