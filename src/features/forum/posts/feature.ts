/*
 * Joins the slice of the group lists with the routine that fills it.
 */
import type { Feature } from '@/core/store';
import { watchPostsList } from './routine';
import { postsListSlice } from './slice';

export const postsListFeature: Feature = { slices: [postsListSlice], routines: { watchPostsList } };
