/*
 * Bundles the slice and the routine of the status page for joint registration.
 */
import type { Feature } from '@/core/store';
import { watchCrossCountryTradeRequest } from './routine';
import { crossCountryTradeRequest } from './slice';

export const requestStatusFeature: Feature = {
  slices: [crossCountryTradeRequest],
  routines: { crossCountryTradeRequest: watchCrossCountryTradeRequest },
};
