/*
 * Loads the lessons of one course and, beside them, the ids of those the reader has completed.
 * Both land in the same part of the state, which the view gets together with the way to a lesson's
 * own page.
 */
import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { stateGo } from '@/navigation';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { selectCourseLessons } from '../slice';
import { fetchMlmLessons, fetchUserCompletedMlmLessonIds } from './actions';
import { CourseLessonsView } from './CourseLessonsView';

const Lessons = withSimpleLoading(CourseLessonsView, { skeleton: <Skeleton rows={3} rowHeight={120} /> });

/** The lessons of a course. */
export function CourseLessonsContainer({ filters: { courseId } }: { filters: { courseId: number } }) {
  const dispatch = useDispatch();
  const { loading, error, mlmLessons, mlmLessonIds, userCompletedLessonIds } = useSelector(selectCourseLessons);
  const load = () => {
    dispatch(fetchMlmLessons(courseId));
    dispatch(fetchUserCompletedMlmLessonIds(courseId));
  };
  // Runs at mounting and again when the course changes. The same `load` serves as the reload after
  // a failure, so both requests are repeated.
  useEffect(load, [courseId]);
  const goToLesson = (id: number) =>
    void dispatch(stateGo({ type: 'root.mlmTrainingLessonDetail', payload: { id, courseId } }));
  return (
    <Lessons {...{ loading, error, mlmLessons, mlmLessonIds, userCompletedLessonIds, goToLesson }} onReload={load} />
  );
}
