/*
 * The one action of the checkout: make a charge from a link's request.
 */
import { action } from '@/core/store/action';
import type { MerchantCheckoutRequest } from './records';

export const createMerchantCharge = action<MerchantCheckoutRequest>('vantorix/MerchantCheckout/CREATE_MERCHANT_CHARGE');
