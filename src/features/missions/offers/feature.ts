/*
 * Joins the list's state with the saga that fills it.
 */
import type { Feature } from '@/core/store';
import { watchMissionOffers } from './routine';
import { missionOffers } from './slice';

export const missionOffersFeature: Feature = { slices: [missionOffers], routines: { watchMissionOffers } };
