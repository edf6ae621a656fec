/*
 * Takes the lesson and course ids from the route, loads the lesson through useLesson, and shows
 * either the not-found view or the lesson. It also reports the course for tracking.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { PageProps } from '@/navigation';
import { Container } from '@/ui/base/Container';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { withSimpleLoading } from '@/ui/shared/withSimpleLoading';
import { trackCourse } from '../course/actions';
import { NoSuchCourse } from '../NoSuchCourse';
import { LessonDetailView } from './LessonDetailView';
import { useLesson } from './useLesson';

/**
 * Built once at module level: a component made during render would be a new type each time, and
 * React would mount its whole content afresh.
 */
const Lesson = withSimpleLoading(LessonDetailView, { skeleton: <Skeleton rows={4} rowHeight={120} />, isPage: true });

/** A lesson on a page of its own. */
export function LessonDetailPage({ match }: Pick<PageProps, 'match'>) {
  const { id, courseId } = match.params;
  const dispatch = useDispatch();
  const lesson = useLesson(id);
  useEffect(() => void dispatch(trackCourse(courseId)), [courseId]);
  return (
    <Container>
      <View style={styles.page}>{lesson.notFound ? <NoSuchCourse isPage /> : <Lesson {...lesson} />}</View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 24 } });
