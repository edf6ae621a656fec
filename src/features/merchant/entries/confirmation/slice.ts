/*
 * Keeps the payment that was loaded last. Asking for another doesn't clear it, so readers compare
 * its `ref` with the one they want.
 */
import { defineSlice } from '@/core/store';
import type { MerchantCharge } from '../../payment/records';
import { loadMerchantPaymentSuccess } from './actions';

export const merchantPaymentInfoConfirmation = defineSlice({
  key: 'merchantPaymentInfoConfirmation',
  initial: { merchantPayment: null as MerchantCharge | null },
  on: on => {
    on(loadMerchantPaymentSuccess, (_, { data }) => ({ merchantPayment: data }));
  },
  resetAtLogout: true,
});
