/** The second factor: codes from an authenticator app. */
import type { PageModule } from '@/navigation';
import { askOtpFeature } from '../ask-otp';
import { recoveryFeatures } from '../recovery';
import { trustedDevicesFeature } from '../trusted-devices';
import { authenticatorFeature } from './feature';

export { AuthenticatorPage as default } from './AuthenticatorPage';

/**
 * Besides its own feature the page brings those of its neighbours, whose slices and routines are
 * registered with it. Recovery comes as a list, so it is spread in.
 */
export const features = [authenticatorFeature, askOtpFeature, trustedDevicesFeature, ...recoveryFeatures];
export const words: PageModule['words'] = ['account', 'verification', 'coreStatuses', 'p2pTrading'];
