/** Paying a shop whose name one knows: the payer says how much. */
import type { PageModule } from '@/navigation';
import { merchantPaymentCreateFeature } from './feature';

export { MerchantPaymentContainer as default } from './MerchantPaymentContainer';
export const features = [merchantPaymentCreateFeature];
export const words: PageModule['words'] = ['merchant', 'p2pTradeRoom'];
