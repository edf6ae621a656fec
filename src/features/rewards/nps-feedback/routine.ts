/*
 * Asks the server for the survey of a place, and tells it when one was answered. The survey goes
 * to the slice; failures go to `reportError` and change no state.
 */
import { call, put, takeEvery, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get, post, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { getInfoFeedback, getInfoFeedbackSuccess, type Survey, submitFeedback } from './actions';

/** Nobody misses a survey that could not be loaded or counted: they are told of no failure. */
export function* watchNpsFeedback() {
  // Only the last place counts: a question still under way for an earlier one is dropped.
  yield* takeLatest(getInfoFeedback, load);
  // Answers do not cancel each other: each one is posted.
  yield* takeEvery(submitFeedback, submit);
}

const pathOf = (name: number | string) => `/api/v1/nps_feedbacks/${segment(name)}`;

function* load({ payload: { identifier, language } }: ActionOf<typeof getInfoFeedback>) {
  try {
    const survey = yield* call(get<Survey | undefined>, pathOf(identifier), { language });
    // An empty object or no body means that there is no survey. Nothing is put then, and the slice
    // stays empty as the request left it.
    if (survey && Object.keys(survey).length > 0) yield* put(getInfoFeedbackSuccess(survey));
  } catch (error) {
    reportError(error);
  }
}

function* submit({ payload: { id } }: ActionOf<typeof submitFeedback>) {
  try {
    yield* call(post, pathOf(id));
  } catch (error) {
    reportError(error);
  }
}
