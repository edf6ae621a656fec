import { isPublishedFeature } from '@/core/env';
import type { RouteAction } from '@/core/location/records';
import { useCurrentUser } from '@/core/session';

/** Where a lesson is read: inside its course, or on a page of its own where the newer course page isn't out yet. */
export function useLessonRoute() {
  const isInCourse = isPublishedFeature('new_learn_and_earn_detail', useCurrentUser());
  return (courseId: string | number, lessonId: string | number): RouteAction =>
    isInCourse
      ? { type: 'root.mlmTrainingCourseDetail', payload: { id: courseId, lesson: lessonId } }
      : { type: 'root.mlmTrainingLessonDetail', payload: { courseId, id: lessonId } };
}
