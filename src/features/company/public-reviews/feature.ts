/*
 * Joins the reviews slice with the saga that fills it.
 */
import type { Feature } from '@/core/store';
import { watchPublicReviews } from './routine';
import { publicReviewsSlice } from './slice';

export const publicReviewsFeature: Feature = { slices: [publicReviewsSlice], routines: { watchPublicReviews } };
