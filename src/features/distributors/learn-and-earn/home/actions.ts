import type { Location } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { MlmCourse, TrainingProgress } from '../records';

const type = (name: string) => `vantorix/mlm/learn-and-earn/${name}`;

export const fetchMlmCourses = action(type('home/courses/FETCH_MLM_COURSES'));
export const fetchMlmCoursesSuccess = action<{ mlm_courses: MlmCourse[] }>(
  type('home/courses/FETCH_MLM_COURSES_SUCCESS'),
);
export const fetchMlmCoursesError = action<{ error: string }>(type('home/courses/FETCH_MLM_COURSES_ERROR'));

export const fetchUserTrainingProgress = action(type('home/courses/FETCH_USER_TRAINING_PROGRESS'));
export const fetchUserTrainingProgressSuccess = action<TrainingProgress>(
  type('home/courses/FETCH_USER_TRAINING_PROGRESS_SUCCESS'),
);
/** The courses stay: only how far the user is isn't known. */
export const fetchUserTrainingProgressError = action(type('home/courses/FETCH_USER_TRAINING_PROGRESS_ERROR'));

/** An email for each new course. */
export const subscribeLae = action(type('SUBSCRIBE_LAE'));
export const subscribeLaeSuccess = action(type('SUBSCRIBE_LAE_SUCCESS'));
export const subscribeLaeError = action(type('SUBSCRIBE_LAE_ERROR'));
export const turnOffSubscribeMessage = action(type('TURN_OFF_SUBSCRIBE_MESSAGE'));

/** Notes from where somebody came to the courses, for the way back. */
export const storePreviousLocation = action<Partial<Location>>(type('home/STORE_PREVIOUS_LOCATION'));
