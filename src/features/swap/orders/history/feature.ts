/*
 * Bundles the slice of the history with the saga that loads and updates its orders.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchSwapHistory } from './routine';
import { swapHistory } from './slice';

export const swapHistoryFeature: Feature = {
  slices: [swapHistory],
  routines: { watchSwapHistory: untilLogout(watchSwapHistory) },
};
