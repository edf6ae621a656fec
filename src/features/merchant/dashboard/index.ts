/** A merchant's own place: what came in, live, and what they sell. */
import type { PageModule } from '@/navigation';
import { merchantDashboardFeature } from './feature';

export { MerchantOwnerDashboardContainer as default } from './MerchantOwnerDashboardContainer';
export const features: PageModule['features'] = [merchantDashboardFeature];
export const words: PageModule['words'] = ['merchant', 'coreStatuses', 'p2pTradeRoom'];
