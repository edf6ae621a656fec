/*
 * Registers the slice for this check together with its watcher routine, which is wrapped in
 * untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchAccountVerifyWithEKyc } from './routine';
import { verifyWithEKyc } from './slice';

export const ekycFeature: Feature = {
  slices: [verifyWithEKyc],
  routines: { verifyWithEKyc: untilLogout(watchAccountVerifyWithEKyc) },
};
