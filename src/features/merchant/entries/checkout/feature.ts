/*
 * Registers the checkout's routine, which works without a slice.
 */
import type { Feature } from '@/core/store';
import { watchMerchantCheckout } from './routine';

export const merchantCheckoutFeature: Feature = { routines: { watchMerchantCheckout } };
