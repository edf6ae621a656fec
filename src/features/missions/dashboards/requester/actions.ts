/*
 * Names the requests and outcomes for loading and deleting a requester's offers. Components
 * dispatch the requests; the routine answers each with a success or an error.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { MissionOffer } from '../../records';

const type = (name: string) => `vantorix/dashboard/MissionOffers/${name}`;

/**
 * Without a page the routine asks for the first, and without countries for all offers.
 */
export const loadDashboardMissionOffers = action<{ page?: number; country_codes?: string[] }>(
  type('LOAD_DASHBOARD_MISSION_OFFERS'),
);
export const loadDashboardMissionOffersSuccess = action<{ offers: MissionOffer[]; meta: PagingMeta }>(
  type('LOAD_DASHBOARD_MISSION_OFFERS_SUCCESS'),
);
export const loadDashboardMissionOffersError = action<{ error: ApiError }>(type('LOAD_DASHBOARD_MISSION_OFFERS_ERROR'));

export const deleteDashboardMissionOffer = action<{ id: number }>(type('DELETE_DASHBOARD_MISSION_OFFER'));
/**
 * The payload is the bare id, not an object as in the request.
 */
export const deleteDashboardMissionOfferSuccess = action<number>(type('DELETE_DASHBOARD_MISSION_OFFER_SUCCESS'));
export const deleteDashboardMissionOfferError = action<{ error: ApiError }>(
  type('DELETE_DASHBOARD_MISSION_OFFER_ERROR'),
);
