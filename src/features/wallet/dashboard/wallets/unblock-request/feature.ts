/*
 * Bundles the slice with the routine that sends requests, the latter wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchUnblockRequest } from './routine';
import { unblockRequestSlice } from './slice';

export const unblockRequestFeature: Feature = {
  slices: [unblockRequestSlice],
  routines: { watchUnblockRequest: untilLogout(watchUnblockRequest) },
};
