/*
 * Bundles the pinned posts' state with the routine that fills it.
 */
import type { Feature } from '@/core/store';
import { watchPinnedPosts } from './routine';
import { pinnedPostsSlice } from './slice';

export const pinnedPostsFeature: Feature = { slices: [pinnedPostsSlice], routines: { watchPinnedPosts } };
