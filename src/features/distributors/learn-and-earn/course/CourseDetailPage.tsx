import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { useMissedMessages } from '@/core/socket';
import type { PageProps } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { NoSuchCourse } from '../NoSuchCourse';
import type { MlmCourse } from '../records';
import { selectCourseDetail } from '../slice';
import { useOwnRecord } from '../useOwnRecord';
import { fetchMlmCourse, refreshMlmCourse, trackCourse } from './actions';
import { LessonDetailItemView } from './LessonDetailItemView';

const Course = withSimpleLoading(LessonDetailItemView, {
  skeleton: <Skeleton rows={4} rowHeight={120} />,
  isPage: true,
});

/** One course, and inside it the lesson that the address names. */
export function CourseDetailPage({ match }: Pick<PageProps, 'match'>) {
  const { id, lesson } = match.params;
  const dispatch = useDispatch();
  const { error, notFound, mlmCourse } = useSelector(selectCourseDetail);
  const refresh = () => void dispatch(refreshMlmCourse(id));
  const isStored = String(mlmCourse.id) === String(id);
  const load = () => {
    // Loading a course begins its quiz anew. Where the course shows already, a lesson may be open before the answer comes.
    if (isStored) refresh();
    else dispatch(fetchMlmCourse(id));
    dispatch(trackCourse(id));
  };
  const isThere = useOwnRecord({ id, stored: mlmCourse.id, hasFailed: Boolean(error), load });
  // They may have learned on another device.
  useMissedMessages(() => void (isStored && refresh()));
  return (
    <Container>
      <View style={styles.page}>
        {notFound ? (
          <NoSuchCourse isPage />
        ) : (
          <Course
            mlmCourse={mlmCourse as MlmCourse}
            lessonId={lesson}
            loading={!isThere && !error}
            error={error}
            onReload={load}
          />
        )}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 24 } });
