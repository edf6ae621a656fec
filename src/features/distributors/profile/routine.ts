/*
 * Four watchers wait for the questions of the distributor pages, and each hands its action to a
 * handler that asks the server. A handler puts the answer into the store as a success action, or
 * the message of the failure as an error action. The pending lesson is the exception: its failure
 * is reported and leaves the state alone. The handlers share the base path and no state.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import {
  fetchDirectDistributors,
  fetchDirectDistributorsError,
  fetchDirectDistributorsSuccess,
  fetchInMonthDistributors,
  fetchInMonthDistributorsError,
  fetchInMonthDistributorsSuccess,
  fetchMLMProfile,
  fetchMLMProfileError,
  fetchMLMProfileSuccess,
  fetchPendingTrainingLesson,
  fetchPendingTrainingLessonSuccess,
} from './actions';
import type { DirectDistributorsPage, MlmProfile, PendingLesson } from './records';

const PATH = '/api/v1/mlm/my_profile';

/** Only the latest question counts: rows of another page or month would stand under the wrong number. */
export function* watchMlm() {
  // takeLatest cancels a handler that is still waiting when the next action of its type comes, so
  // the older answer is not put. The four types do not cancel each other: turning a page of a list
  // leaves a profile on its way.
  yield* takeLatest(fetchMLMProfile, handleFetchMLMProfile);
  yield* takeLatest(fetchPendingTrainingLesson, handleFetchPendingTrainingLesson);
  yield* takeLatest(fetchDirectDistributors, handleFetchDirectDistributors);
  yield* takeLatest(fetchInMonthDistributors, handleFetchInMonthDistributors);
}

function* handleFetchMLMProfile({ payload: { profileId, month } }: ActionOf<typeof fetchMLMProfile>) {
  try {
    // Without a month the request goes out with no query at all.
    const query = month ? { month } : undefined;
    yield* put(fetchMLMProfileSuccess(yield* call(get<MlmProfile>, `${PATH}/${segment(profileId)}`, query)));
  } catch (error) {
    // The slice holds the error as plain text, so only the message goes on. Its reducer empties
    // the profile in the same step.
    yield* put(fetchMLMProfileError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

function* handleFetchPendingTrainingLesson() {
  try {
    const path = `${PATH}/training/pending_lesson`;
    // A null goes on as it is and clears a lesson that was held before.
    const { mlm_lesson } = yield* call(get<{ mlm_lesson: PendingLesson | null }>, path);
    yield* put(fetchPendingTrainingLessonSuccess(mlm_lesson));
  } catch (error) {
    // Nothing is put here, so the state keeps the lesson it had, or its initial null.
    reportError(error); // the courses show what is open too
  }
}

function* handleFetchDirectDistributors({ payload }: ActionOf<typeof fetchDirectDistributors>) {
  const { page, month, sort } = payload;
  try {
    // Spreading an undefined month adds no key: page 2 without a month asks for page, per_page and
    // sort alone.
    const query = { page, per_page: 5, sort, ...(month && { month }) };
    const answer = yield* call(get<DirectDistributorsPage>, `${PATH}/direct_distributors`, query);
    yield* put(fetchDirectDistributorsSuccess(answer));
  } catch (error) {
    yield* put(fetchDirectDistributorsError({ error: failureOf(error).message }));
  }
}

function* handleFetchInMonthDistributors({ payload }: ActionOf<typeof fetchInMonthDistributors>) {
  const { page, month } = payload;
  try {
    const query = { page, per_page: 10, ...(month && { month }) };
    const answer = yield* call(get<DirectDistributorsPage>, `${PATH}/direct_distributors/in_month`, query);
    yield* put(fetchInMonthDistributorsSuccess(answer));
  } catch (error) {
    yield* put(fetchInMonthDistributorsError({ error: failureOf(error).message }));
  }
}
