/*
 * Joins the questions slice with the watcher that loads into it.
 */
import type { Feature } from '@/core/store';
import { watchFrequentlyAskedQuestions } from './routine';
import { frequentlyAskedQuestions } from './slice';

export const frequentlyAskedQuestionsFeature: Feature = {
  slices: [frequentlyAskedQuestions],
  routines: { watchFrequentlyAskedQuestions },
};
