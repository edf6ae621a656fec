/*
 * Registers the top posts slice together with the saga that fills it.
 */
import type { Feature } from '@/core/store';
import { watchTopPosts } from './routine';
import { topPostsSlice } from './slice';

export const topPostsFeature: Feature = { slices: [topPostsSlice], routines: { watchTopPosts } };
