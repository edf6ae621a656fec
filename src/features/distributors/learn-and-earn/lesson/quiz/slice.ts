import { defineSlice } from '@/core/store';
import type { MlmQuestion } from '../../records';
import { completeLessonSuccess } from '../actions';
import {
  fetchMlmQuestionSucccess,
  fetchUserPassedQuestionIds,
  fetchUserPassedQuestionIdsError,
  fetchUserPassedQuestionIdsSuccess,
  finishQuestion,
  finishQuestionSuccess,
  increaseContinuousWrongAnswerCount,
  resetQuizState,
  setAnswersCount,
  setPassQuestionIds,
  setUserAnswers,
  type UserAnswers,
} from './actions';

const initial = {
  mlmQuestions: [] as MlmQuestion[],
  userAnswers: {} as UserAnswers,
  userPassedQuestionIds: [] as number[],
  /** By lesson, as far as the server was asked. */
  passQuestionIds: {} as Record<string, number[]>,
  answersCount: {} as Record<string, number>,
  continuousWrongAnswerCount: 0,
  /** Answered right, and on the way to the server. */
  finishing: null as number | null,
  error: null as string | null,
};

/** The questions of the open lesson: the `lessonDetail.questions` of the training's state. */
export const quizSlice = defineSlice({
  key: 'questions',
  initial,
  on: on => {
    on(fetchMlmQuestionSucccess, (state, mlmQuestions) => ({
      ...state,
      mlmQuestions,
      continuousWrongAnswerCount: 0,
      error: null,
    }));
    on(setUserAnswers, (state, userAnswers) => ({ ...state, userAnswers }));

    on(fetchUserPassedQuestionIds, state => ({ ...state, error: null }));
    // An answer may have been found right while the list was on its way.
    on(fetchUserPassedQuestionIdsSuccess, (state, ids) => ({
      ...state,
      userPassedQuestionIds: [...new Set([...ids, ...state.userPassedQuestionIds])],
    }));
    on(fetchUserPassedQuestionIdsError, (state, { error }) => ({ ...state, finishing: null, error }));
    on(setPassQuestionIds, (state, { lessonId, passQuestionIds }) => ({
      ...state,
      passQuestionIds: { ...state.passQuestionIds, [lessonId]: passQuestionIds },
    }));
    on(setAnswersCount, (state, { lessonId, answersCount }) => ({
      ...state,
      answersCount: { ...state.answersCount, [lessonId]: answersCount },
    }));

    on(finishQuestion, (state, id) => ({ ...state, finishing: id, continuousWrongAnswerCount: 0, error: null }));
    on(finishQuestionSuccess, (state, id) => ({
      ...state,
      finishing: null,
      userPassedQuestionIds: [...state.userPassedQuestionIds, id],
    }));
    on(increaseContinuousWrongAnswerCount, state => ({
      ...state,
      continuousWrongAnswerCount: state.continuousWrongAnswerCount + 1,
    }));
    // What the server finds wrong is open again.
    on(completeLessonSuccess, (state, { wrong_answer_ids = [] }) => ({
      ...state,
      userPassedQuestionIds: state.userPassedQuestionIds.filter(id => !wrong_answer_ids.includes(id)),
    }));
    on(resetQuizState, () => initial);
  },
  resetAtLogout: true,
});
