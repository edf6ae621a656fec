import { action } from '@/core/store/action';
import type { MlmQuestion } from '../../records';

/** Question id → position of an answer → whether it is chosen. */
export type UserAnswers = Record<string, Record<number, boolean>>;

const type = (name: string) => `vantorix/mlm/learn-and-earn/lesson-detail/${name}`;

/** Which questions of the lesson the user has passed before, on any device. */
export const fetchUserPassedQuestionIds = action<string | number>(type('questions/FETCH_USER_PASSED_QUESTION_IDS'));
export const fetchUserPassedQuestionIdsSuccess = action<number[]>(
  type('questions/FETCH_USER_PASSED_QUESTION_IDS_SUCCESS'),
);
export const fetchUserPassedQuestionIdsError = action<{ error: string }>(
  type('questions/FETCH_USER_PASSED_QUESTION_IDS_ERROR'),
);
/** The user answered the question right. It counts once the server knows it. */
export const finishQuestion = action<number>(type('questions/FINISH_QUESTION'));
export const finishQuestionSuccess = action<number>(type('questions/FINISH_QUESTION_SUCCESS'));
export const increaseContinuousWrongAnswerCount = action(type('questions/INCREASE_CONTINUOUS_WRONG_ANSWER_COUNT'));

export const fetchMlmQuestionSucccess = action<MlmQuestion[]>(type('FETCH_MLM_QUESTION_SUCCESS'));
export const setUserAnswers = action<UserAnswers>(type('SET_USER_ANSWER'));
export const setAnswersCount = action<{ lessonId: string | number; answersCount: number }>(type('SET_ANSWER_COUNT'));
export const setPassQuestionIds = action<{ lessonId: string | number; passQuestionIds: number[] }>(
  type('SET_PASS_QUESTION_ID'),
);
export const resetQuizState = action(type('RESET_QUIZ_STATE'));
