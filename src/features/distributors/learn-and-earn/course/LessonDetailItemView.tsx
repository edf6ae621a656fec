/*
 * Sets the head for sharing and chooses between two layouts of the course.
 */
import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import type { MlmCourse } from '../records';
import { CourseSeoMeta } from './CourseSeoMeta';
import { CurrentCourseDetailView } from './CurrentCourseDetailView';
import { Revamp } from './Revamp';

interface Props {
  mlmCourse: MlmCourse;
  /**
   * Matters to `Revamp` alone; the other layout has no place for a lesson.
   */
  lessonId?: string;
}

export function LessonDetailItemView({ mlmCourse, lessonId }: Props) {
  // The choice depends on the user too, so it may differ between readers.
  const isNew = isPublishedFeature('new_learn_and_earn_detail', useCurrentUser());
  return (
    <>
      <CourseSeoMeta course={mlmCourse} />
      {isNew ? <Revamp mlmCourse={mlmCourse} lessonId={lessonId} /> : <CurrentCourseDetailView mlmCourse={mlmCourse} />}
    </>
  );
}
