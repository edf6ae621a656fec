/** One of a merchant's products, with the link and the code for customers. */
import type { PageModule } from '@/navigation';
import { loadMerchantProduct } from './actions';
import { merchantProductDetailsFeature } from './feature';

export { MerchantProductDetailsView as default } from './MerchantProductDetailsView';
export { useProduct } from './useProduct';
export const features: PageModule['features'] = [merchantProductDetailsFeature];
export const words: PageModule['words'] = ['merchant'];
export const refresh: PageModule['refresh'] = ({ params }, refreshingScreen) =>
  loadMerchantProduct({ id: params.id, refreshingScreen });
