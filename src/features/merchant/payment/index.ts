/** Paying a merchant: the way to pay, getting the coin if there is none, and the way back to the shop. */

import { accountsFeature } from '@/core/accounts/feature';
import { luckyTradeFeature } from '@/features/campaigns/lucky-trade/feature';
import type { PageModule } from '@/navigation';
import { merchantPaymentFeature } from './feature';

export { PaymentDetailsContainer as default } from './PaymentDetailsContainer';
export const features: PageModule['features'] = [accountsFeature, luckyTradeFeature, merchantPaymentFeature];
export const words: PageModule['words'] = ['merchant', 'coreStatuses', 'wallet', 'p2pTrading', 'buy', 'p2pTradeRoom'];
