/*
 * Loads the courses and the user's progress, then hands both to the list, which shows a skeleton,
 * an error or an empty box when there is nothing else to show. Courses and progress are asked for
 * apart, so the list can stand before or without the progress.
 */
import { useContext, useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useIsLoggedIn } from '@/core/session';
import { useMissedMessages } from '@/core/socket';
import { translate } from '@/i18n';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { selectCourses } from '../slice';
import { fetchMlmCourses, fetchUserTrainingProgress } from './actions';
import { CoursesView } from './CoursesView';

const Courses = withSimpleLoading(CoursesView, {
  skeleton: <Skeleton rows={3} rowHeight={160} />,
  whenEmpty: ({ courses }) => courses.length === 0 && <EmptyBox title={translate('courses_none')} />,
});

/** All courses, and how far the user is in each. */
export function CoursesContainer() {
  const dispatch = useDispatch();
  const isInFront = useContext(FocusedContext);
  const isLoggedIn = useIsLoggedIn();
  const { loading, error, mlmCourseIds, mlmCourses, userTrainingProgress, isProgressKnown } =
    useSelector(selectCourses);
  // A stranger's request for progress ends in the routine without reaching the server.
  const load = () => {
    dispatch(fetchMlmCourses());
    dispatch(fetchUserTrainingProgress());
  };
  // Who comes back from a lesson has got further.
  useEffect(() => {
    // Logging in while the page is open loads again, since progress can be had only from then on.
    if (isInFront) load();
  }, [isInFront, isLoggedIn]);
  // A failed progress request doesn't set this error.
  useMissedMessages(() => void (error && load()));

  // The ids give the order; one without a course is dropped.
  const courses = mlmCourseIds.flatMap(id => mlmCourses[id] ?? []);
  return (
    <Courses
      courses={courses}
      progress={isLoggedIn && isProgressKnown ? userTrainingProgress : undefined}
      loading={loading && courses.length === 0}
      error={error}
      onReload={load}
    />
  );
}
