/*
 * Sends the requests of the course list and puts each outcome back into the store, where the slice
 * turns it into state. Each handler catches its own failure: for the courses it becomes the error
 * of the list, for the progress it is reported and hides the bars, for the subscription it is
 * shown as a notice.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, post } from '@/core/http';
import { selectIsLoggedIn } from '@/core/session';
import { noticeError } from '@/core/toast';
import type { MlmCourse, TrainingProgress } from '../records';
import {
  fetchMlmCourses,
  fetchMlmCoursesError,
  fetchMlmCoursesSuccess,
  fetchUserTrainingProgress,
  fetchUserTrainingProgressError,
  fetchUserTrainingProgressSuccess,
  subscribeLae,
  subscribeLaeError,
  subscribeLaeSuccess,
} from './actions';

export function* watchHome() {
  // A newer request cancels the one under way, so an older answer can't overwrite it.
  yield* takeLatest(fetchMlmCourses, handleFetchMLMCourses);
  yield* takeLatest(fetchUserTrainingProgress, handleFetchUserTrainingProgress);
  // Presses during a running request are ignored, so a double press subscribes once.
  yield* takeLeading(subscribeLae, handleSubscribeLae);
}

function* handleFetchMLMCourses() {
  try {
    yield* put(fetchMlmCoursesSuccess(yield* call(get<{ mlm_courses: MlmCourse[] }>, '/api/v1/mlm_courses')));
  } catch (error) {
    yield* put(fetchMlmCoursesError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

function* handleFetchUserTrainingProgress() {
  // The container asks for strangers too; they end here, with no action put.
  if (!(yield* select(selectIsLoggedIn))) return;
  try {
    const progress = yield* call(get<TrainingProgress>, '/api/v1/mlm_courses/user_training_progress');
    yield* put(fetchUserTrainingProgressSuccess(progress));
  } catch (error) {
    reportError(error); // the courses stand without their bars
    yield* put(fetchUserTrainingProgressError());
  }
}

function* handleSubscribeLae() {
  try {
    yield* call(post, '/api/v1/lae_subscription');
    yield* put(subscribeLaeSuccess());
  } catch (error) {
    noticeError(failureOf(error).message); // an email address may be missing
    yield* put(subscribeLaeError());
  }
}
