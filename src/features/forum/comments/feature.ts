/*
 * Bundles the comments' slice and saga for the store, and passes on the count hook.
 */
import type { Feature } from '@/core/store';
import { watchPostComments } from './routine';
import { postCommentsSlice } from './slice';

export { useCommentsCount } from './useCommentsCount';

export const postCommentsFeature: Feature = { slices: [postCommentsSlice], routines: { watchPostComments } };
