/*
 * Holds the state behind a course page in two slices, joined under `courseDetail`: the course
 * itself, and its rows of lessons with the ids of those the user has completed. The fetch actions
 * move each slice between loading, loaded and failed. A lesson completed without wrong answers is
 * written into both slices, so the page needn't fetch either again.
 */
import { signUserIn } from '@/core/session/actions';
import { defineSlice } from '@/core/store';
import { joinSlices } from '../../joinSlices';
import { completeLessonSuccess, fetchMlmLessonSuccess } from '../lesson/actions';
import type { MlmCourse, MlmLessonRow } from '../records';
import {
  fetchMlmCourse,
  fetchMlmCourseError,
  fetchMlmCourseSuccess,
  fetchMlmLessons,
  fetchMlmLessonsError,
  fetchMlmLessonsSuccess,
  fetchUserCompletedMlmLessonIdsError,
  fetchUserCompletedMlmLessonIdsSuccess,
} from './actions';

/**
 * Loading is true from the start, so the time before the first request reads as waiting and not as
 * an empty course.
 */
const noCourse = {
  loading: true,
  loaded: false,
  error: null as string | null,
  /** There is no such course. */
  notFound: false as boolean | undefined,
  mlmCourse: {} as Partial<MlmCourse>,
};

/**
 * Copies the state with one lesson marked: of lessons 4 and 5, marking 5 replaces that object and
 * 4 keeps its own. Before a course has come `lessons` is undefined, and the conditional spread
 * then adds no such key.
 */
function withDone(state: typeof noCourse, lessonId: number) {
  const { mlmCourse } = state;
  const lessons = mlmCourse.lessons?.map(lesson => (lesson.id === lessonId ? { ...lesson, completed: true } : lesson));
  return { ...state, mlmCourse: { ...mlmCourse, ...(lessons && { lessons }) } };
}

const detail = defineSlice({
  key: 'detail',
  initial: noCourse,
  on: on => {
    on(signUserIn, () => noCourse); // strangers weren't told what this user has learned
    // The old course stays in place while it is fetched again; just the flags start over.
    on(fetchMlmCourse, state => ({ ...state, loading: true, loaded: false, error: null, notFound: false }));
    on(fetchMlmCourseSuccess, (_, mlmCourse) => ({ ...noCourse, loading: false, loaded: true, mlmCourse }));
    // A failure drops the course. `notFound` may come undefined, hence its wider type above.
    on(fetchMlmCourseError, (_, { error, notFound }) => ({ ...noCourse, loading: false, error, notFound }));
    // Any array of wrong answers, even an empty one, is truthy and leaves the state as it was.
    on(completeLessonSuccess, (state, { lessonId, wrong_answer_ids }) =>
      wrong_answer_ids ? state : withDone(state, lessonId),
    );
    // Perhaps on another device.
    on(fetchMlmLessonSuccess, (state, { id, completed }) => (completed ? withDone(state, id) : state));
  },
  resetAtLogout: true,
});

const lessons = defineSlice({
  key: 'lessons',
  initial: {
    loading: true,
    loaded: false,
    error: null as string | null,
    mlmLessonIds: [] as number[],
    mlmLessons: {} as Record<string, MlmLessonRow>,
    userCompletedLessonIds: [] as number[],
  },
  on: on => {
    on(fetchMlmLessons, state => ({ ...state, loading: true, loaded: false, error: null }));
    // The ids keep the order of the answer, which an object with number-like keys would lose; the
    // record is for looking a row up by id.
    on(fetchMlmLessonsSuccess, (state, { mlm_lessons }) => ({
      ...state,
      loading: false,
      loaded: true,
      error: null,
      mlmLessonIds: mlm_lessons.map(({ id }) => id),
      mlmLessons: Object.fromEntries(mlm_lessons.map(lesson => [lesson.id, lesson])),
    }));
    // The rows go, but the completed ids stay: they come by a request of their own.
    on(fetchMlmLessonsError, (state, { error }) => ({
      ...state,
      loading: false,
      loaded: false,
      error,
      mlmLessonIds: [],
      mlmLessons: {},
    }));
    on(fetchUserCompletedMlmLessonIdsSuccess, (state, ids) => ({ ...state, userCompletedLessonIds: [...ids] }));
    on(completeLessonSuccess, (state, { lessonId, wrong_answer_ids }) =>
      wrong_answer_ids ? state : { ...state, userCompletedLessonIds: [...state.userCompletedLessonIds, lessonId] },
    );
    // Without the ids no lesson counts as completed; the error field of the rows is left alone.
    on(fetchUserCompletedMlmLessonIdsError, state => ({ ...state, userCompletedLessonIds: [] }));
  },
  resetAtLogout: true,
});

export const courseDetail = joinSlices('courseDetail', { detail, lessons });
