/*
 * Bundles the state and the loading routine of the recent orders for pages that show them.
 */
import type { Feature } from '@/core/store';
import { watchVantorixExpressRecentOrders } from './routine';
import { vantorixExpressRecentOrders } from './slice';

export const recentOrdersFeature: Feature = {
  slices: [vantorixExpressRecentOrders],
  routines: { watchVantorixExpressRecentOrders },
};
