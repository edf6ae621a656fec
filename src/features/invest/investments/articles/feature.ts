/*
 * Joins the state of the coin articles with the saga that loads them.
 */
import type { Feature } from '@/core/store';
import { watchCoinArticles } from './routine';
import { coinArticlesSlice } from './slice';

export const coinArticlesFeature: Feature = { slices: [coinArticlesSlice], routines: { watchCoinArticles } };
