/** A merchant changes what they sell, or its price. */
import type { PageModule } from '@/navigation';
import { merchantProductDetailsFeature } from '../details/feature';
import { merchantProductEditFeature } from './feature';

export { MerchantProductEditView as default } from './MerchantProductEditView';
export const features: PageModule['features'] = [merchantProductDetailsFeature, merchantProductEditFeature];
export const words: PageModule['words'] = ['merchant'];
