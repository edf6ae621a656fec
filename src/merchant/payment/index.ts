/** Paying a merchant: the way to pay, getting the coin if there is none, and the way back to the shop. */

import { luckyTradeFeature } from '@/campaigns/lucky-trade/feature';
import { accountsFeature } from '@/core/accounts/feature';
import type { PageModule } from '@/navigation';
import { merchantPaymentFeature } from './feature';

export { PaymentDetailsContainer as default } from './PaymentDetailsContainer';
export const features: PageModule['features'] = [accountsFeature, luckyTradeFeature, merchantPaymentFeature];
export const words: PageModule['words'] = ['merchant', 'statuses', 'wallet', 'trading', 'banking', 'tradeRoom'];
