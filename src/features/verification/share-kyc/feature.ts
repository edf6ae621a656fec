/*
 * Joins the slice and its routine, so that a store gets both in one go.
 */
import type { Feature } from '@/core/store';
import { untilLogout } from '@/core/store';
import { watchShareKycResult } from './routine';
import { shareKycResultSlice } from './slice';

export const shareKycResultFeature: Feature = {
  slices: [shareKycResultSlice],
  routines: { watchShareKycResult: untilLogout(watchShareKycResult) },
};
