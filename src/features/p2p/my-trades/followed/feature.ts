/*
 * Bundles the slice with the routine that fills it, which runs wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchFollowedTrades } from './routine';
import { followedTradesSlice } from './slice';

export const followedTradesFeature: Feature = {
  slices: [followedTradesSlice],
  routines: { followedTrades: untilLogout(watchFollowedTrades) },
};
