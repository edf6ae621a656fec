/*
 * Loads a lesson by its id and shows it inside the course, if it belongs there.
 */
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { LessonPanel } from '../lesson/LessonPanel';
import { useLesson } from '../lesson/useLesson';
import { NoSuchCourse } from '../NoSuchCourse';

const Lesson = withSimpleLoading(LessonPanel, { skeleton: <Skeleton rows={4} rowHeight={120} /> });

/** A lesson that is opened inside its course. */
export function LessonInCourse({ lessonId, courseId }: { lessonId: string; courseId: number }) {
  const lesson = useLesson(lessonId);
  // Compared only once the lesson has loaded without error. Lesson 12 of course 7, opened under
  // course 5, shows `NoSuchCourse`.
  const isOfOther = !lesson.loading && !lesson.error && lesson.mlmLesson.mlm_course_id !== courseId;
  return lesson.notFound || isOfOther ? <NoSuchCourse /> : <Lesson {...lesson} isTitled />;
}
