/** The addresses that the user sends coins to, and whether coins may go anywhere else. */
import { askOtpFeature } from '@/features/account/settings/ask-otp';
import type { PageModule } from '@/navigation';
import { savedAddressFeature } from './create';
import { savedAddressesFeature } from './list/feature';

export { SavedAddressesPage as default } from './list/SavedAddressesPage';

export const features = [savedAddressFeature, savedAddressesFeature, askOtpFeature];
export const words: PageModule['words'] = ['account', 'wallet', 'navigationMenu'];
