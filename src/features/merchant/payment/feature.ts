/*
 * Bundles the payment's slice and the routine that watches it for the app's store.
 */
import type { Feature } from '@/core/store';
import { watchMerchantPaymentDetails } from './routine';
import { merchantPaymentDetails } from './slice';

export const merchantPaymentFeature: Feature = {
  slices: [merchantPaymentDetails],
  routines: { watchMerchantPaymentDetails },
};
