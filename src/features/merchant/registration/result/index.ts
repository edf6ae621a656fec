/** What came of a merchant's registration. */
import type { PageModule } from '@/navigation';
import { loadMerchantRegistrationRequest } from '../actions';
import { merchantRegistrationFeature } from '../feature';

export { RegistrationResultPage as default } from './RegistrationResultPage';
/**
 * The same feature the form's sagas and slices belong to, so a request sent from the form is
 * already in the store here.
 */
export const features: PageModule['features'] = [merchantRegistrationFeature];
export const words: PageModule['words'] = ['merchant', 'coreStatuses', 'p2pTrading'];
/**
 * Ignores the first argument and passes the flag on in the load action, which the routine answers
 * through endsRefresh.
 */
export const refresh: PageModule['refresh'] = (_, refreshingScreen) =>
  loadMerchantRegistrationRequest({ refreshingScreen });
