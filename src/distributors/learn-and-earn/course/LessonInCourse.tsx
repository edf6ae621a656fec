/*
 * Shows one lesson within its course page, from the single lesson detail that the slice holds.
 * `useOwnRecord` compares the wanted id with the stored one, and the panel counts as loading until
 * the record is there or an error has come.
 */
import { useDispatch, useSelector } from 'react-redux';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { fetchMlmLesson, trackStartLesson } from '../lesson/actions';
import { LessonPanel } from '../lesson/LessonPanel';
import { fetchUserPassedQuestionIds } from '../lesson/quiz/actions';
import { NoSuchCourse } from '../NoSuchCourse';
import type { MlmLesson } from '../records';
import { selectLessonDetail } from '../slice';
import { useOwnRecord } from '../useOwnRecord';

const Lesson = withSimpleLoading(LessonPanel, { skeleton: <Skeleton rows={4} rowHeight={120} /> });

/** A lesson that is opened inside its course. */
export function LessonInCourse({ lessonId, courseId }: { lessonId: string; courseId: number }) {
  const dispatch = useDispatch();
  const { error, notFound, mlmLesson } = useSelector(selectLessonDetail);
  // Serves as the retry too, so `onReload` sends all three again.
  const load = () => {
    dispatch(fetchMlmLesson(lessonId));
    dispatch(trackStartLesson(lessonId));
    dispatch(fetchUserPassedQuestionIds(lessonId));
  };
  const isThere = useOwnRecord({ id: lessonId, stored: mlmLesson.id, hasFailed: Boolean(error), load });
  // A lesson of another course counts as missing: `courseId` 7 with an `mlm_course_id` of 8 ends
  // here.
  if (notFound || (isThere && mlmLesson.mlm_course_id !== courseId)) return <NoSuchCourse />;
  return (
    <Lesson mlmLesson={mlmLesson as MlmLesson} isTitled loading={!isThere && !error} error={error} onReload={load} />
  );
}
