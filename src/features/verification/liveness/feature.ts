/*
 * Joins the slice of both checks with their watcher, which runs under untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchVerifyWithLdkyc } from './routine';
import { verifyWithLdkyc } from './slice';

export const livenessFeature: Feature = {
  slices: [verifyWithLdkyc],
  routines: { watchVerifyWithLdkyc: untilLogout(watchVerifyWithLdkyc) },
};
