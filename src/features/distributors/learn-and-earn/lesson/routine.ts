/*
 * Runs the requests of the open lesson: loading it, noting that it was started and handing in its
 * answers, and it starts the watchers of the quiz too. Results reach the store as success or error
 * actions, from which the lesson's slice and the quiz's slice take their parts. A successful
 * hand-in also refreshes the coin accounts and the user.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { fetchCoinAccounts } from '@/core/accounts/actions';
import { reportError } from '@/core/analytics';
import { addFlashMessage } from '@/core/flash/actions';
import { failureOf, get, post, postOnce, segment } from '@/core/http';
import { selectIsLoggedIn, selectUserMlmCertificated } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import type { CompletionResult, MlmLesson } from '../records';
import {
  completeLesson,
  completeLessonError,
  completeLessonSuccess,
  fetchMlmLesson,
  fetchMlmLessonError,
  fetchMlmLessonSuccess,
  trackStartLesson,
} from './actions';
import { fetchMlmQuestionSucccess } from './quiz/actions';
import { watchLessonQuestions } from './quiz/routine';

export function* watchLessonDetail() {
  // Opening another lesson cancels the load before it, so the older response can't replace the
  // newer lesson.
  yield* takeLatest(fetchMlmLesson, load);
  yield* takeLatest(trackStartLesson, track);
  // Further hand-ins are ignored while one is running, so the automatic one and a press of the
  // button don't both post.
  yield* takeLeading(completeLesson, complete);
  yield* watchLessonQuestions();
}

const pathOf = (id: string | number) => `/api/v1/mlm_lessons/${segment(id)}`;

function* load({ payload: id }: ActionOf<typeof fetchMlmLesson>) {
  try {
    const { mlm_lesson } = yield* call(get<{ mlm_lesson: MlmLesson }>, pathOf(id));
    // The questions are stored first: whoever sees the lesson as loaded finds its questions
    // already there.
    yield* put(fetchMlmQuestionSucccess(mlm_lesson.mlm_questions));
    yield* put(fetchMlmLessonSuccess(mlm_lesson));
  } catch (error) {
    const { message, status } = failureOf(error, 'fetching_data_error');
    // A 404 is told apart from other failures, since loading again won't help when there is no
    // such lesson.
    yield* put(fetchMlmLessonError({ error: message, notFound: status === 404 }));
  }
}

function* track({ payload: id }: ActionOf<typeof trackStartLesson>) {
  // Reading without a login is not tracked.
  if (!(yield* select(selectIsLoggedIn))) return;
  try {
    yield* call(post, `${pathOf(id)}/track`);
  } catch (error) {
    reportError(error); // the operator counts one reader less
  }
}

function* complete({ payload: { lessonId, answers } }: ActionOf<typeof completeLesson>) {
  try {
    // Read before the post and the reload of the user: afterwards nobody could tell whether the
    // certificate is new.
    const wasCertified = yield* select(selectUserMlmCertificated);
    const result = yield* postOnce<CompletionResult>(`${pathOf(lessonId)}/complete`, { answers });
    yield* put(completeLessonSuccess({ ...result, lessonId, wasCertified }));
    // A course's last lesson pays its reward, and may make its reader a certified distributor.
    yield* put(fetchCoinAccounts());
    yield* put(reloadUser({ hideLoading: true }));
  } catch (error) {
    yield* put(addFlashMessage({ message: failureOf(error).message, type: 'danger' }));
    // Ends isCompleting without touching the lesson or the answers, so the same answers can be
    // handed in again.
    yield* put(completeLessonError());
  }
}
