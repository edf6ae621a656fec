/** One payment that a merchant received, or waits for. */
import type { PageModule } from '@/navigation';
import { loadMerchantCharge } from './actions';
import { merchantChargeDetailsFeature } from './feature';

export { MerchantChargeDetailsContainer as default } from './MerchantChargeDetailsContainer';
export const features: PageModule['features'] = [merchantChargeDetailsFeature];
export const words: PageModule['words'] = ['merchant', 'coreStatuses', 'p2pTradeRoom'];
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  loadMerchantCharge({ id: params.id, refreshingScreen });
