/*
 * The three steps of creating an offer: the request carries its fields, the success nothing, and
 * the failure the error that the slice keeps.
 */
import type { ApiError } from '@/core/http';
import { action } from '@/core/store/action';
import type { MissionOfferFields } from '../../records';

const type = (name: string) => `vantorix/MissionOffers/${name}`;

export const createMissionOffer = action<MissionOfferFields>(type('CREATE_MISSION_OFFER'));
export const createMissionOfferSuccess = action(type('CREATE_MISSION_OFFER_SUCCESS'));
export const createMissionOfferError = action<{ error: ApiError }>(type('CREATE_MISSION_OFFER_ERROR'));
