/*
 * Hands the store the comments' slice together with the routine that watches them.
 */
import type { Feature } from '@/core/store';
import { watchPostComments } from './routine';
import { postCommentsSlice } from './slice';

export const postCommentsFeature: Feature = { slices: [postCommentsSlice], routines: { watchPostComments } };
