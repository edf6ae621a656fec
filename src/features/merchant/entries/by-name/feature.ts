/*
 * Registers the slice and the routine that the payment-by-name page needs.
 */
import type { Feature } from '@/core/store';
import { watchMerchantPaymentCreate } from './routine';
import { namedShop } from './slice';

export const merchantPaymentCreateFeature: Feature = { slices: [namedShop], routines: { watchMerchantPaymentCreate } };
