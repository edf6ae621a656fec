/** Sending a coin out of the wallet. */
import type { PageModule } from '@/navigation';
import { recentCoinAddressFeature } from '../../recent-addresses';
import { withdrawalCreateFeature } from '../feature';

export { WithdrawCoinPage as default } from './WithdrawCoinPage';

/**
 * The view beside the wallet list imports these two lists as well and loads them itself, so an
 * entry added here reaches both ways in.
 */
export const features: PageModule['features'] = [withdrawalCreateFeature, recentCoinAddressFeature];
export const words: PageModule['words'] = ['wallet', 'account', 'p2pTrading', 'p2pTradeRoom', 'navigationMenu'];
export const scrolls = true;
