import { signUserIn } from '@/core/session/actions';
import { defineSlice } from '@/core/store';
import type { MlmLesson } from '../records';
import {
  completeLesson,
  completeLessonError,
  completeLessonSuccess,
  fetchMlmLesson,
  fetchMlmLessonError,
  fetchMlmLessonSuccess,
} from './actions';

const noLesson = {
  loading: true,
  loaded: false,
  error: null as string | null,
  /** There is no such lesson. */
  notFound: false as boolean | undefined,
  mlmLesson: {} as Partial<MlmLesson>,
  /** Where to go on after this lesson. */
  nextPendingLessonId: null as number | null | undefined,
  startTime: null as Date | null,
  /** What the lesson's answers came to: missing once everything was right. */
  wrongAnswerIds: [] as number[] | undefined,
  /** Before this lesson: a certificate is handed over once. */
  wasCertified: false,
  /** The answers are with the server. */
  isCompleting: false,
};

/** The open lesson: the `lessonDetail.detail` of the training's state. */
export const lessonSlice = defineSlice({
  key: 'detail',
  initial: noLesson,
  on: on => {
    on(signUserIn, () => noLesson);
    on(fetchMlmLesson, state => ({
      ...state,
      startTime: new Date(),
      loading: true,
      loaded: false,
      error: null,
      notFound: false,
      nextPendingLessonId: null,
      wrongAnswerIds: [],
    }));
    on(fetchMlmLessonSuccess, (state, mlmLesson) => ({
      ...state,
      loading: false,
      loaded: true,
      error: null,
      mlmLesson,
    }));
    on(fetchMlmLessonError, (state, { error, notFound }) => ({
      ...state,
      loading: false,
      loaded: false,
      error,
      notFound,
      mlmLesson: {},
    }));

    on(completeLesson, state => ({ ...state, isCompleting: true }));
    on(completeLessonError, state => ({ ...state, isCompleting: false }));
    on(completeLessonSuccess, (state, { lessonId, wasCertified, next_pending_lesson_id, wrong_answer_ids }) => {
      const ended = { ...state, isCompleting: false };
      // Somebody may have opened another lesson meanwhile: it isn't complete because this one is.
      if (state.mlmLesson.id !== lessonId) return ended;
      return {
        ...ended,
        mlmLesson: { ...state.mlmLesson, completed: state.mlmLesson.completed || !wrong_answer_ids },
        nextPendingLessonId: next_pending_lesson_id,
        wrongAnswerIds: wrong_answer_ids,
        wasCertified,
      };
    });
  },
  resetAtLogout: true,
});
