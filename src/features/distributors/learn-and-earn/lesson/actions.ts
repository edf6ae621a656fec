import { action } from '@/core/store/action';
import type { CompletionResult, MlmLesson } from '../records';

const type = (name: string) => `vantorix/mlm/learn-and-earn/lesson-detail/${name}`;

export const fetchMlmLesson = action<string | number>(type('FETCH_MLM_LESSON'));
export const fetchMlmLessonSuccess = action<MlmLesson>(type('FETCH_MLM_LESSON_SUCCESS'));
export const fetchMlmLessonError = action<{ error: string; notFound?: boolean }>(type('FETCH_MLM_LESSON_ERROR'));
/** Lets the server know that somebody began the lesson. */
export const trackStartLesson = action<string | number>(type('TRACK_START_LESSON'));

/** Hands in the answers to the lesson's questions: by question, the chosen positions from 0. */
export const completeLesson = action<{ lessonId: number; answers: Record<string, number[]> }>(type('COMPLETE_LESSON'));
export const completeLessonSuccess = action<CompletionResult & { lessonId: number; wasCertified: boolean }>(
  type('COMPLETE_LESSON_SUCCESS'),
);
export const completeLessonError = action(type('COMPLETE_LESSON_ERROR'));
