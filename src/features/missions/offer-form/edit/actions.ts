/*
 * Two requests, loading an offer for the form and saving its changes, each with a success that
 * brings an offer and a failure that brings the error.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { MissionOffer, MissionOfferChanges } from '../../records';

/**
 * The actions for creating an offer use the same prefix, so a name has to differ from theirs too.
 */
const type = (name: string) => `vantorix/MissionOffers/${name}`;

export const loadMissionOfferForEdit = action<{ id: number | string }>(type('LOAD_MISSION_OFFER_FOR_EDIT'));
export const loadMissionOfferForEditSuccess = action<{ data: MissionOffer }>(
  type('LOAD_MISSION_OFFER_FOR_EDIT_SUCCESS'),
);
export const loadMissionOfferForEditError = action<{ error: ApiError }>(type('LOAD_MISSION_OFFER_FOR_EDIT_ERROR'));

export const updateMissionOffer = action<MissionOfferChanges>(type('UPDATE_MISSION_OFFER'));
export const updateMissionOfferSuccess = action<{ data: MissionOffer }>(type('UPDATE_MISSION_OFFER_SUCCESS'));
export const updateMissionOfferError = action<{ error: ApiError }>(type('UPDATE_MISSION_OFFER_ERROR'));
