/*
 * Bundles the submit slice with its saga, which is wrapped in untilLogout.
 */
import { type Feature, untilLogout } from '@/core/store';
import { watchSubmitPost } from './routine';
import { submitPostSlice } from './slice';

export const submitPostFeature: Feature = {
  slices: [submitPostSlice],
  routines: { watchSubmitPost: untilLogout(watchSubmitPost) },
};
