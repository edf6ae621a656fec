/** A merchant puts something on sale. */
import type { PageModule } from '@/navigation';
import { merchantProductCreateFeature } from './feature';

export { MerchantProductCreateView as default } from './MerchantProductCreateView';
/**
 * Without this feature the form's action would find no routine to take it, and the view no slice
 * to select from.
 */
export const features: PageModule['features'] = [merchantProductCreateFeature];
export const words: PageModule['words'] = ['merchant'];
