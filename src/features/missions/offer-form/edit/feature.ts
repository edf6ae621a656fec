/*
 * Registers the edit slice together with its saga, which is wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchEditMissionOffer } from './routine';
import { editMissionOffer } from './slice';

export const editMissionOfferFeature: Feature = {
  slices: [editMissionOffer],
  routines: { watchEditMissionOffer: untilLogout(watchEditMissionOffer) },
};
