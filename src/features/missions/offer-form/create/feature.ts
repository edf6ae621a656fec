/*
 * Joins the slice and the saga that create an offer, the saga wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchCreateMissionOffer } from './routine';
import { createMissionOfferSlice } from './slice';

export const createMissionOfferFeature: Feature = {
  slices: [createMissionOfferSlice],
  routines: { watchCreateMissionOffer: untilLogout(watchCreateMissionOffer) },
};
