import { isPublishedFeature } from '@/core/env';
import { useCurrentUser } from '@/core/session';
import type { MlmCourse } from '../records';
import { CourseItemLegacyView } from './CourseItemLegacyView';
import { CourseItemNewView } from './CourseItemNewView';

export interface CourseCardProps {
  course: MlmCourse;
  joinClick(): void;
  /** Left out as long as nobody knows it. */
  completedLessonsCount?: number;
  /** A line stands between this card and the one before. */
  showHR: boolean;
}

export const CourseItemView = (props: CourseCardProps) =>
  isPublishedFeature('new_mlm', useCurrentUser()) ? (
    <CourseItemNewView {...props} />
  ) : (
    <CourseItemLegacyView {...props} />
  );
