/*
 * Defines the request for public reviews and its two outcomes, with types under one prefix.
 */
import { action } from '@/core/store/action';
import type { PublicReviewList } from './records';

const type = (name: string) => `vantorix/public-reviews/${name}`;

export const fetchPublicReviews = action(type('FETCH_PUBLIC_REVIEWS'));
/**
 * Carries the reviews and the numbers of the sites together.
 */
export const fetchPublicReviewsSuccess = action<PublicReviewList>(type('FETCH_PUBLIC_REVIEWS_SUCCESS'));
export const fetchPublicReviewsError = action<{ message: string }>(type('FETCH_PUBLIC_REVIEWS_ERROR'));
