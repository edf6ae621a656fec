import { action } from '@/core/store/action';

/** Ids of the courses that the user has said something about. */
export const updateFeedbackSavedCourses = action<number[]>(
  'vantorix/mlm/learn-and-earn/home/courses/UPDATE_FEEDBACK_SAVED_COURSES',
);
