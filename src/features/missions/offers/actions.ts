/*
 * The three actions of one load: the request, then either its success or its error. The saga takes
 * the first and puts one of the others; the slice listens to all three.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { MissionOffer } from '../records';

/**
 * A common prefix keeps these types apart from other features' actions.
 */
const type = (name: string) => `vantorix/MissionOffers/${name}`;

/** Without a country, those of the user's own. */
export const loadMissionOffers = action<{ page?: number; country_code?: string } | undefined>(
  type('LOAD_MISSION_OFFERS'),
);
export const loadMissionOffersSuccess = action<{ data: MissionOffer[]; meta: PagingMeta }>(
  type('LOAD_MISSION_OFFERS_SUCCESS'),
);
export const loadMissionOffersError = action<{ error: ApiError }>(type('LOAD_MISSION_OFFERS_ERROR'));
