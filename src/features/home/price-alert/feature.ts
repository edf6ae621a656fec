/*
 * Bundles the slice and the page's routine, so both enter the store together.
 */
import type { Feature } from '@/core/store';
import { watchPriceAlertPage } from './routine';
import { priceAlertSlice } from './slice';

export const priceAlertFeature: Feature = {
  slices: [priceAlertSlice],
  routines: { priceAlertPage: watchPriceAlertPage },
};
