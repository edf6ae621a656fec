/*
 * Bundles the post page's state with the routine that loads it.
 */
import type { Feature } from '@/core/store';
import { watchPostDetails } from './routine';
import { postDetailsSlice } from './slice';

export const postDetailsFeature: Feature = { slices: [postDetailsSlice], routines: { watchPostDetails } };
