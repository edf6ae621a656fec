/*
 * Answers each fetch action with a request for the current country, then puts either the list or
 * the failure.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { getServerEnvFromStore } from '@/core/env';
import { failureOf, get } from '@/core/http';
import { fetchPublicReviews, fetchPublicReviewsError, fetchPublicReviewsSuccess } from './actions';
import type { PublicReviewList } from './records';

export function* watchPublicReviews() {
  // Requests that overlap do not cancel each other, so the answer that comes last stays in the
  // slice.
  yield* takeEvery(fetchPublicReviews, load);
}

function* load() {
  try {
    const query = { country_code: getServerEnvFromStore('current_country') };
    yield* put(fetchPublicReviewsSuccess(yield* call(get<PublicReviewList>, '/api/v1/public_reviews', query)));
  } catch (error) {
    yield* put(fetchPublicReviewsError(failureOf(error)));
  }
}
