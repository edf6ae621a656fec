/*
 * Declares the messages by which the screens ask for data and learn how it went. A request carries
 * what is to be loaded, its success action the answer, and its error action a text; the pending
 * lesson has no error action. The list slices reduce both groups of distributor actions, so a
 * changed payload must be followed there.
 */
import { action } from '@/core/store/action';
import type { DirectDistributorsPage, MlmProfile, PendingLesson } from './records';

/**
 * The shared prefix keeps these types apart from those of other features in the same store.
 */
const type = (name: string) => `vantorix/mlm/${name}`;

interface Failure {
  error: string;
}

/** Without a month the server answers for the present one. */
export const fetchMLMProfile = action<{ profileId: number; month?: string }>(type('FETCH_MLM_PROFILE'));
export const fetchMLMProfileSuccess = action<MlmProfile>(type('FETCH_MLM_PROFILE_SUCCESS'));
export const fetchMLMProfileError = action<Failure>(type('FETCH_MLM_PROFILE_ERROR'));

export const fetchPendingTrainingLesson = action(type('FETCH_PENDING_TRAINING_LESSON'));
/**
 * null is a valid answer: PendingTraining then decides by the certificate alone.
 */
export const fetchPendingTrainingLessonSuccess = action<PendingLesson | null>(
  type('FETCH_PENDING_TRAINING_LESSON_SUCCESS'),
);

/** `month` is "2026-05". */
export const fetchDirectDistributors = action<{ page?: number; month?: string; sort?: string }>(
  type('direct_distributor/FETCH_DIRECT_DISTRIBUTORS'),
);
export const fetchDirectDistributorsSuccess = action<DirectDistributorsPage>(
  type('direct_distributor/FETCH_DIRECT_DISTRIBUTORS_SUCCESS'),
);
export const fetchDirectDistributorsError = action<Failure>(type('direct_distributor/FETCH_DIRECT_DISTRIBUTORS_ERROR'));

/** Who joined in that month, here named by its first day: "2026-05-01". */
export const fetchInMonthDistributors = action<{ page?: number; month?: string | null }>(
  type('direct_distributor/in_month/FETCH_IN_MONTH_DISTRIBUTORS'),
);
export const fetchInMonthDistributorsSuccess = action<DirectDistributorsPage>(
  type('direct_distributor/in_month/FETCH_IN_MONTH_DISTRIBUTORS_SUCCESS'),
);
export const fetchInMonthDistributorsError = action<Failure>(
  type('direct_distributor/in_month/FETCH_IN_MONTH_DISTRIBUTORS_ERROR'),
);
