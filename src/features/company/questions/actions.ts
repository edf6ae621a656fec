/*
 * Defines the request for the questions of a page and its two outcomes.
 */
import { action } from '@/core/store/action';
import type { QuestionRecord, QuestionsOf } from './records';

const type = (name: string) => `vantorix/account/login/${name}`;

export const loadFrequentlyAskedQuestions = action<QuestionsOf>(type('LOAD_FREQUENTLY_ASKED_QUESTIONS'));
/**
 * Carries the list without its page id: the slice keeps the id it got from the request.
 */
export const loadFrequentlyAskedQuestionsSuccess = action<QuestionRecord[]>(
  type('LOAD_FREQUENTLY_ASKED_QUESTIONS_SUCCESS'),
);
export const loadFrequentlyAskedQuestionsError = action<{ error: string }>(
  type('LOAD_FREQUENTLY_ASKED_QUESTIONS_ERROR'),
);
