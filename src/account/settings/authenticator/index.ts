/** The second factor: codes from an authenticator app. */
import type { PageModule } from '@/navigation';
import { askOtpFeature } from '../ask-otp';
import { recoveryFeatures } from '../recovery';
import { authenticatorFeature } from './feature';

export { AuthenticatorPage as default } from './AuthenticatorPage';

/**
 * The code dialog and the recovery bring their own features, registered along with this page.
 * `recoveryFeatures` is a list, hence the spread.
 */
export const features = [authenticatorFeature, askOtpFeature, ...recoveryFeatures];
export const words: PageModule['words'] = ['account', 'identity', 'statuses', 'trading'];
