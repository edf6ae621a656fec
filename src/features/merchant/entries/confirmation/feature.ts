/*
 * Registers the slice that keeps the payment being read and the routine that loads it.
 */
import type { Feature } from '@/core/store';
import { watchMerchantPaymentInfoConfirmation } from './routine';
import { merchantPaymentInfoConfirmation } from './slice';

export const merchantConfirmationFeature: Feature = {
  slices: [merchantPaymentInfoConfirmation],
  routines: { merchantPaymentInfoConfirmation: watchMerchantPaymentInfoConfirmation },
};
