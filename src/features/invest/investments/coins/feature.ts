/*
 * Joins the state of the coin list with the saga that loads it.
 */
import type { Feature } from '@/core/store';
import { watchAltcoinList } from './routine';
import { altcoinListSlice } from './slice';

export const altcoinListFeature: Feature = { slices: [altcoinListSlice], routines: { watchAltcoinList } };
