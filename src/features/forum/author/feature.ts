/*
 * Pairs the lists by author with the saga that fills them.
 */
import type { Feature } from '@/core/store';
import { watchPostsListByAuthor } from './routine';
import { postsListByAuthorSlice } from './slice';

export const postsByAuthorFeature: Feature = {
  slices: [postsListByAuthorSlice],
  routines: { watchPostsListByAuthor },
};
