/*
 * Posts each submitted rating and reports the outcome twice: as an action in the store, and
 * through the callback in the action's meta.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, post } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { submitKycRating, submitKycRatingError, submitKycRatingSuccess } from './actions';

export function* watchKycRating() {
  yield* takeEvery(submitKycRating, onSubmit);
}

function* onSubmit({ payload, meta: onEnd }: ActionOf<typeof submitKycRating>) {
  try {
    yield* call(post, '/api/v1/customer_ratings/kyc', payload);
    yield* put(submitKycRatingSuccess());
    onEnd?.(true);
  } catch (error) {
    // The failure is handled here, so the watcher goes on taking later ratings.
    yield* put(submitKycRatingError(failureOf(error)));
    onEnd?.(false);
  }
}
