/*
 * Joins the slice of the coin list with the routine that fills it.
 */
import type { Feature } from '@/core/store';
import { watchCoinsListInfo } from './routine';
import { coinsListInfoSlice } from './slice';

export const coinsListInfoFeature: Feature = { slices: [coinsListInfoSlice], routines: { watchCoinsListInfo } };
