/*
 * Joins the slice with its watcher, since a load needs both to finish.
 */
import type { Feature } from '@/core/store';
import { watchSwapFees } from './routine';
import { swapFeesSlice } from './slice';

export const swapFeesFeature: Feature = { slices: [swapFeesSlice], routines: { watchSwapFees } };
