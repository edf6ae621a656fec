import type { PageModule } from '@/navigation';
import { fundFees } from './fundFees';
import { swapFees } from './swapFees';

/** What the exchange charges, for everyone to read. */
export { FeesPage as default } from './FeesPage';
export const features: PageModule['features'] = [swapFees.feature, fundFees.feature];
export const words: PageModule['words'] = ['wallet', 'p2pTradeRoom', 'walletMoney', 'invest'];
