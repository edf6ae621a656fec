/*
 * Joins the state of the offer lists with the routine that loads them.
 */
import type { Feature } from '@/core/store';
import { watchOffersMap } from './routine';
import { offersMapSlice } from './slice';

export const offersListFeature: Feature = {
  slices: [offersMapSlice],
  routines: { watchOffersMap },
};
