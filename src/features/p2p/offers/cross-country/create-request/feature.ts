/*
 * Bundles the slice and the routine of the request form, so that both are registered together.
 */
import type { Feature } from '@/core/store';
import { watchCreateCrossCountryTradeRequest } from './routine';
import { createCrossCountryTradeRequest } from './slice';

export const createRequestFeature: Feature = {
  slices: [createCrossCountryTradeRequest],
  routines: { createCrossCountryTradeRequest: watchCreateCrossCountryTradeRequest },
};
