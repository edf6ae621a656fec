/*
 * Loads and sends the feedback on a trade, and sends reports about a partner. Each request ends in
 * a success or an error action that carries the trade's ref, so the store can tell which trade it
 * belongs to. Positive feedback may also lead to a request for an app review, and a note on the
 * device keeps that from being repeated.
 */
import { call, put } from 'typed-redux-saga';
import { failureOf, get, post, segment } from '@/core/http';
import { getAsyncStorageItem, saveItem } from '@/core/storage';
import type { ActionOf } from '@/core/store';
import { getReviewStore, isMobileApp } from '@/platform/target';
import {
  askForAppReview,
  type loadFeedback,
  loadFeedbackError,
  loadFeedbackSuccess,
  type submitFeedback,
  submitFeedbackError,
  submitFeedbackSuccess,
  type submitTradeReport,
  submitTradeReportError,
  submitTradeReportSuccess,
} from '../actions';
import type { TradeFeedback } from '../records';

/**
 * Reading and sending feedback share this path; only the HTTP method differs.
 */
const pathOf = (trade_ref: string) => `/api/v1/trades/${segment(trade_ref)}/feedback`;

export function* fetchFeedback({ payload: { trade_ref } }: ActionOf<typeof loadFeedback>) {
  try {
    const feedback = yield* call(get<TradeFeedback | null>, pathOf(trade_ref));
    yield* put(loadFeedbackSuccess({ trade_ref, feedback }));
  } catch (error) {
    yield* put(loadFeedbackError({ trade_ref, error: failureOf(error) }));
  }
}

export function* postFeedback({ payload }: ActionOf<typeof submitFeedback>) {
  const { trade_ref } = payload;
  try {
    const feedback = yield* call(post<TradeFeedback>, pathOf(trade_ref), payload);
    // It is the score in the server's answer that counts here, not the one in the payload.
    if (feedback.score === 'positive' && (yield* mayAskForReview())) yield* put(askForAppReview());
    yield* put(submitFeedbackSuccess({ trade_ref, feedback }));
  } catch (error) {
    yield* put(submitFeedbackError({ trade_ref, error: failureOf(error) }));
  }
}

/** Under which the device notes that its user was asked. */
const reviewedAt = () => (getReviewStore() === 'app_store' ? 'ios_review_at' : 'android_review_at');

/** Only somebody who has the app can say how they like it, and nobody is asked twice. */
function* mayAskForReview() {
  // Outside the mobile app the storage is not even read. Inside it, any stored value means no, and
  // only `undefined` lets the question through.
  return isMobileApp && (yield* call(getAsyncStorageItem, reviewedAt())) === undefined;
}

export function* rememberReview() {
  // The time is stored, but `mayAskForReview` looks only at whether there is a value.
  yield* call(saveItem, reviewedAt(), Date.now());
}

export function* postTradeReport({ payload }: ActionOf<typeof submitTradeReport>) {
  const { ref } = payload;
  try {
    const answer = yield* call(post<object>, `/api/v1/trades/${segment(ref)}/report`, payload);
    // `ref` comes last, so a field of that name in the answer can't replace the one the report was
    // sent for.
    yield* put(submitTradeReportSuccess({ ...answer, ref }));
  } catch (error) {
    yield* put(submitTradeReportError({ ref, error: failureOf(error) }));
  }
}
