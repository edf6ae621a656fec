import type { PageModule } from '@/navigation';
import { swapFeesFeature } from './swap/feature';

/** What the exchange charges, for everyone to read. */
export { FeesPage as default } from './FeesPage';
export const features: PageModule['features'] = [swapFeesFeature];
export const words: PageModule['words'] = ['wallet', 'p2pTradeRoom', 'walletMoney'];
