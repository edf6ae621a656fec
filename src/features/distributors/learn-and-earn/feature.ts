import type { Feature } from '@/core/store';
import { learnAndEarnFeedback } from './feedback/slice';
import { watchMlmTraining } from './routine';
import { mlmTraining } from './slice';

/** The distributors' courses, lessons and questions. */
export const learnAndEarnFeature: Feature = {
  slices: [mlmTraining, learnAndEarnFeedback],
  routines: { watchMlmTraining },
};
