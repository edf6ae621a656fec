/*
 * Joins the slice of open orders and the saga that fills it into one feature.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchSwapOpeningOrders } from './routine';
import { swapOpeningOrders } from './slice';

export const swapOpeningOrdersFeature: Feature = {
  slices: [swapOpeningOrders],
  routines: { watchSwapOpeningOrders: untilLogout(watchSwapOpeningOrders) },
};
