/** One withdrawal of coins, or one gift. */
import type { PageModule } from '@/navigation';
import { savedAddressFeature } from '../../saved-addresses/create';
import { withdrawalCreateFeature } from '../feature';
import { withdrawalCoinDetailsFeature } from './feature';
import { namedBy } from './useSentCoin';

export { WithdrawalDetailsPage as default } from './WithdrawalDetailsPage';

/**
 * The page also offers to save the address, so the feature for saved addresses comes along with
 * its own.
 */
export const features = [withdrawalCoinDetailsFeature, withdrawalCreateFeature, savedAddressFeature];
export const words: PageModule['words'] = ['wallet', 'coreStatuses', 'account'];
export const scrolls = true;
/**
 * Returns the fetch action without dispatching it. The kind in the address picks the gift or
 * withdrawal action, and refreshingScreen travels in its payload to the routine.
 */
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) => {
  const { id, actions } = namedBy(params);
  return actions.fetch({ id, refreshingScreen });
};
