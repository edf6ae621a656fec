/*
 * Starts the watchers of home, course and lesson in turn under untilLogout; each has to fork and
 * return, or the next would not start.
 */
import { untilLogout } from '@/core/store';
import { watchCourseDetail } from './course/routine';
import { watchHome } from './home/routine';
import { watchLessonDetail } from './lesson/routine';

export const watchMlmTraining = untilLogout(function* () {
  yield* watchHome();
  yield* watchCourseDetail();
  yield* watchLessonDetail();
});
