/*
 * Shows the result of a lesson only when the store already holds that very lesson as completed,
 * and otherwise sends the visitor on to the lesson. It loads nothing itself.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { type PageProps, stateGo } from '@/navigation';
import { Container } from '@/ui/base/Container';
import type { MlmLesson } from '../../records';
import { selectLessonDetail } from '../../slice';
import { useLessonRoute } from '../../useLessonRoute';
import { LessonDone } from './LessonDone';

/** The phone's screen after a lesson. Who opens it by a link finds the lesson itself. */
export function CongratulationPage({ match }: Pick<PageProps, 'match'>) {
  const { id, courseId } = match.params;
  const dispatch = useDispatch();
  const routeOf = useLessonRoute();
  const { mlmLesson } = useSelector(selectLessonDetail);
  // Compared as text, so that 12 from the record matches '12' from the address. A completed lesson
  // with another id doesn't count.
  const isDone = String(mlmLesson.id) === String(id) && mlmLesson.completed;
  // Decided once, on mounting; a later change of the record sends nobody away.
  useEffect(() => {
    if (!isDone) dispatch(stateGo(routeOf(courseId, id)));
  }, []);
  if (!isDone) return null;
  return (
    <Container>
      <View style={styles.page}>
        <LessonDone mlmLesson={mlmLesson as MlmLesson} />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 24 } });
