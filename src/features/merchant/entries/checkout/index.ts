/** The link by which the checkout of a shop's own website has its customers pay. */
import type { PageModule } from '@/navigation';
import { merchantCheckoutFeature } from './feature';

export { CheckoutContainer as default } from './CheckoutContainer';
export const features = [merchantCheckoutFeature];
export const words: PageModule['words'] = [];
