/*
 * Talks to the server about single questions: one saga loads the ids passed before, the other
 * reports a right answer. Both share one error action, which in the slice also ends the waiting
 * for a question that was being finished.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { failureOf, get, post, segment } from '@/core/http';
import { selectIsLoggedIn } from '@/core/session';
import type { ActionOf } from '@/core/store';
import {
  fetchUserPassedQuestionIds,
  fetchUserPassedQuestionIdsError,
  fetchUserPassedQuestionIdsSuccess,
  finishQuestion,
  finishQuestionSuccess,
  setAnswersCount,
  setPassQuestionIds,
} from './actions';

export function* watchLessonQuestions() {
  // A newer request cancels the older one, so a late list for a former lesson can't be stored.
  yield* takeLatest(fetchUserPassedQuestionIds, loadPassed);
  yield* takeEvery(finishQuestion, pass);
}

function* loadPassed({ payload: lessonId }: ActionOf<typeof fetchUserPassedQuestionIds>) {
  // Without a login no action follows, and the passed ids in the store stay as they are.
  if (!(yield* select(selectIsLoggedIn))) return;
  try {
    const path = `/api/v1/mlm_lessons/${segment(lessonId)}/mlm_questions/passed`;
    const { ids } = yield* call(get<{ ids: number[] }>, path);
    yield* put(fetchUserPassedQuestionIdsSuccess(ids));
    // An empty list ends here, so the entries kept by lesson are not written with nothing in them.
    if (ids.length === 0) return;
    yield* put(setPassQuestionIds({ lessonId, passQuestionIds: ids }));
    yield* put(setAnswersCount({ lessonId, answersCount: ids.length }));
  } catch (error) {
    yield* put(fetchUserPassedQuestionIdsError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

/** Each goes its way to the end: only what the server knows is passed counts for the lesson. */
function* pass({ payload: id }: ActionOf<typeof finishQuestion>) {
  try {
    yield* call(post, `/api/v1/mlm_questions/${segment(id)}/pass`);
    yield* put(finishQuestionSuccess(id));
  } catch (error) {
    // The id is not added to the passed ones, so the question stays open and can be checked again.
    yield* put(fetchUserPassedQuestionIdsError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}
