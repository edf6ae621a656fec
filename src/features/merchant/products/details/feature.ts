/*
 * Joins the slice that holds the open product with the routine that loads it until logout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchMerchantProductDetails } from './routine';
import { merchantProductDetails } from './slice';

export const merchantProductDetailsFeature: Feature = {
  slices: [merchantProductDetails],
  routines: { watchMerchantProductDetails: untilLogout(watchMerchantProductDetails) },
};
