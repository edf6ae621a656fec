/*
 * Carries out the requests of the course pages: the course itself, its quiet refresh, the note
 * that it was opened, its lessons and the reader's completed ones. Each action has its own
 * watcher, so a newer one replaces just its own kind and the others go on. Failures that leave the
 * page usable are reported, while those of the course and its lessons reach the state as errors.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, post, segment } from '@/core/http';
import { selectIsLoggedIn } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { resetQuizState } from '../lesson/quiz/actions';
import type { MlmCourse, MlmLessonRow } from '../records';
import { selectCourseDetail } from '../slice';
import {
  fetchMlmCourse,
  fetchMlmCourseError,
  fetchMlmCourseSuccess,
  fetchMlmLessons,
  fetchMlmLessonsError,
  fetchMlmLessonsSuccess,
  fetchUserCompletedMlmLessonIds,
  fetchUserCompletedMlmLessonIdsError,
  fetchUserCompletedMlmLessonIdsSuccess,
  refreshMlmCourse,
  trackCourse,
} from './actions';

export function* watchCourseDetail() {
  yield* takeLatest(fetchMlmCourse, handleFetchMLMCourse);
  yield* takeLatest(refreshMlmCourse, refresh);
  yield* takeLatest(trackCourse, handleTrackCourse);
  yield* takeLatest(fetchMlmLessons, handlefetchMlmLessons);
  yield* takeLatest(fetchUserCompletedMlmLessonIds, handleFetchUserCompletedMlmLessonIds);
}

const pathOf = (id: string | number) => `/api/v1/mlm_courses/${segment(id)}`;

function* handleFetchMLMCourse({ payload: id }: ActionOf<typeof fetchMlmCourse>) {
  try {
    const { mlm_course } = yield* call(get<{ mlm_course: MlmCourse }>, pathOf(id));
    yield* put(fetchMlmCourseSuccess(mlm_course));
    // Comes after success only, so a failed load leaves the quiz alone. `refresh` leaves this out,
    // because the reader may be in the middle of a lesson.
    yield* put(resetQuizState());
  } catch (error) {
    const { message, status } = failureOf(error, 'fetching_data_error');
    // A 404 is told apart because the page then shows `NoSuchCourse`, where another failure offers
    // a reload.
    yield* put(fetchMlmCourseError({ error: message, notFound: status === 404 }));
  }
}

function* refresh({ payload: id }: ActionOf<typeof refreshMlmCourse>) {
  try {
    const { mlm_course } = yield* call(get<{ mlm_course: MlmCourse }>, pathOf(id));
    // Loading another course doesn't cancel a running refresh, so the store is asked after the
    // answer has come. If course 7 was refreshed and course 9 is stored by now, the answer is
    // dropped.
    const isOpen = (yield* select(selectCourseDetail)).mlmCourse.id === mlm_course.id;
    if (isOpen) yield* put(fetchMlmCourseSuccess(mlm_course));
  } catch (error) {
    reportError(error); // what was loaded before stays
  }
}

function* handleTrackCourse({ payload: id }: ActionOf<typeof trackCourse>) {
  // Opening a course is told to the server for logged-in readers only.
  if (!(yield* select(selectIsLoggedIn))) return;
  try {
    yield* call(post, `${pathOf(id)}/track`);
  } catch (error) {
    reportError(error); // the operator counts one reader less
  }
}

function* handlefetchMlmLessons({ payload: courseId }: ActionOf<typeof fetchMlmLessons>) {
  try {
    const lessons = yield* call(get<{ mlm_lessons: MlmLessonRow[] }>, `${pathOf(courseId)}/mlm_lessons`);
    // The answer is passed on whole, because the payload is the object with `mlm_lessons` and not
    // the bare list.
    yield* put(fetchMlmLessonsSuccess(lessons));
  } catch (error) {
    yield* put(fetchMlmLessonsError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

function* handleFetchUserCompletedMlmLessonIds({ payload: courseId }: ActionOf<typeof fetchUserCompletedMlmLessonIds>) {
  // For strangers nothing is requested, and neither success nor error follows, so the lessons must
  // not wait for this answer.
  if (!(yield* select(selectIsLoggedIn))) return;
  try {
    const { ids } = yield* call(get<{ ids: number[] }>, `${pathOf(courseId)}/mlm_lessons/completed`);
    yield* put(fetchUserCompletedMlmLessonIdsSuccess(ids));
  } catch (error) {
    reportError(error); // the lessons stand without their marks
    yield* put(fetchUserCompletedMlmLessonIdsError());
  }
}
