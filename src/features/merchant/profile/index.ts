/** A shop as its customers see it, and the code at which they pay. */
import type { PageModule } from '@/navigation';
import { loadMerchantProfile } from './actions';
import { merchantProfileFeature } from './feature';

export { MerchantProfileContainer as default } from './MerchantProfileContainer';
export const features: PageModule['features'] = [merchantProfileFeature];
export const words: PageModule['words'] = ['merchant', 'account', 'buy', 'p2pTrading'];
export const refresh: PageModule['refresh'] = (_, refreshingScreen) => loadMerchantProfile({ refreshingScreen });
