/*
 * Holds the reviews, the numbers of the sites and the state of the request, and offers hooks for
 * the first two.
 */
import { useSelector } from 'react-redux';
import { defineSlice, type RootState } from '@/core/store';
import { fetchPublicReviews, fetchPublicReviewsError, fetchPublicReviewsSuccess } from './actions';
import type { PublicReview, ReviewMeta } from './records';

export const publicReviewsSlice = defineSlice({
  key: 'publicReviews',
  initial: {
    loading: false,
    error: null as string | null,
    items: [] as PublicReview[],
    meta: null as ReviewMeta | null,
  },
  on: on => {
    // Earlier reviews stay in the state while new ones load. A failure, further down, empties
    // them.
    on(fetchPublicReviews, state => ({ ...state, loading: true, error: null }));
    on(fetchPublicReviewsSuccess, (_, { public_reviews: items, meta }) => ({
      loading: false,
      error: null,
      items,
      meta,
    }));
    on(fetchPublicReviewsError, (_, { message }) => ({ loading: false, error: message, items: [], meta: null }));
  },
});

/**
 * These selectors return what the state holds and build no new object, so `useSelector` renders
 * again only when that part has been replaced.
 */
const selectPublicReviewMeta = (state: RootState) => publicReviewsSlice.select(state).meta;
const selectPublicReviewItems = (state: RootState) => publicReviewsSlice.select(state).items;

export const usePublicReviewMeta = () => useSelector(selectPublicReviewMeta);
export const usePublicReviewItems = () => useSelector(selectPublicReviewItems);
