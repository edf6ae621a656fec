/** Sending a coin out of the wallet. */
import type { PageModule } from '@/navigation';
import { recentCoinAddressFeature } from '@/p2p/offers/recent-coin-address';
import { withdrawalCreateFeature } from '../feature';

export { WithdrawCoinPage as default } from './WithdrawCoinPage';

/**
 * The form's test spreads this list into renderApp, so a feature added here reaches that test
 * without a change there.
 */
export const features: PageModule['features'] = [withdrawalCreateFeature, recentCoinAddressFeature];
export const words: PageModule['words'] = ['wallet', 'account', 'trading', 'tradeRoom', 'menu'];
export const scrolls = true;
