/*
 * Asks for one payment by its `ref` and brings the answer; a failure has no action of its own.
 */
import { action } from '@/core/store/action';
import type { MerchantCharge } from '../../payment/records';

const type = (name: string) => `vantorix/MerchantPaymentInfoConfirmation/${name}`;

export const loadMerchantPayment = action<{ ref: string }>(type('LOAD_MERCHANT_PAYMENT'));
export const loadMerchantPaymentSuccess = action<{ data: MerchantCharge }>(type('LOAD_MERCHANT_PAYMENT_SUCCESS'));
