/*
 * Shows the lesson that the address names on its own page. The slice holds one lesson detail, so
 * the id of the address is checked against the stored one before the record is shown as loaded. A
 * lesson that wasn't found gives way to the page form of `NoSuchCourse`.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import type { PageProps } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { trackCourse } from '../course/actions';
import { NoSuchCourse } from '../NoSuchCourse';
import type { MlmLesson } from '../records';
import { selectLessonDetail } from '../slice';
import { useOwnRecord } from '../useOwnRecord';
import { fetchMlmLesson, trackStartLesson } from './actions';
import { LessonDetailView } from './LessonDetailView';
import { fetchUserPassedQuestionIds } from './quiz/actions';

/**
 * Wrapped once, outside the component: wrapping during a render would make a new component type
 * each time, and React would throw away the state below it.
 */
const Lesson = withSimpleLoading(LessonDetailView, { skeleton: <Skeleton rows={4} rowHeight={120} /> });

/** A lesson on a page of its own. */
export function LessonDetailPage({ match }: Pick<PageProps, 'match'>) {
  const { id, courseId } = match.params;
  const dispatch = useDispatch();
  const { error, notFound, mlmLesson } = useSelector(selectLessonDetail);
  const load = () => {
    dispatch(fetchMlmLesson(id));
    dispatch(trackStartLesson(id));
    // Tracked here along with the lesson; a lesson opened inside its course leaves this to others.
    dispatch(trackCourse(courseId));
    dispatch(fetchUserPassedQuestionIds(id));
  };
  // An error ends the loading as well, since `!isThere && !error` is then false.
  const isThere = useOwnRecord({ id, stored: mlmLesson.id, hasFailed: Boolean(error), load });
  return (
    <Container>
      <View style={styles.page}>
        {notFound ? (
          <NoSuchCourse isPage />
        ) : (
          <Lesson mlmLesson={mlmLesson as MlmLesson} loading={!isThere && !error} error={error} onReload={load} />
        )}
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 24 } });
