/*
 * Posts each submitted feedback and tells the outcome twice: to the store as an action, and to the
 * sender through its callback.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, post, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { submitFeedBack, submitFeedBackError, submitFeedBackSuccess } from './actions';

export function* watchFeedback() {
  yield* takeEvery(submitFeedBack, onSubmit);
}

/**
 * The callback travels as the action's `meta`, apart from the payload. It is optional, hence the
 * `?.` on both paths.
 */
function* onSubmit({ payload, meta: onEnd }: ActionOf<typeof submitFeedBack>) {
  const { feedBackType, feedbackId: score, feedbackContent } = payload;
  try {
    yield* call(post, `/api/v1/customer_ratings/${segment(feedBackType)}`, { score, feedbackContent });
    yield* put(submitFeedBackSuccess());
    onEnd?.(true);
  } catch (error) {
    yield* put(submitFeedBackError(failureOf(error)));
    onEnd?.(false);
  }
}
