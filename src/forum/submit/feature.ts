/*
 * Hands the store the slice for submitting a post together with the routine that watches for it.
 */
import type { Feature } from '@/core/store';
import { watchSubmitPost } from './routine';
import { submitPostSlice } from './slice';

export const submitPostFeature: Feature = { slices: [submitPostSlice], routines: { watchSubmitPost } };
