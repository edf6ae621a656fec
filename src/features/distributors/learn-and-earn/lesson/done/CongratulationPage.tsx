/*
 * Shows LessonDone as a full screen, but only while the store still holds this lesson as just
 * finished. Otherwise it draws nothing and, once in front, redirects to the lesson.
 */
import { useContext, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { type PageProps, stateGo } from '@/navigation';
import { FocusedContext } from '@/navigation/location/FocusedContext';
import { Container } from '@/ui/base/Container';
import type { MlmLesson } from '../../records';
import { selectLessonDetail } from '../../slice';
import { useLessonRoute } from '../../useLessonRoute';
import { LessonDone } from './LessonDone';

/** The phone's screen after a lesson. Who opens it by a link, or comes back to it later, finds the lesson itself. */
export function CongratulationPage({ match }: Pick<PageProps, 'match'>) {
  const { id, courseId } = match.params;
  const dispatch = useDispatch();
  const routeOf = useLessonRoute();
  const isInFront = useContext(FocusedContext);
  const { mlmLesson, wrongAnswerIds } = useSelector(selectLessonDetail);
  // Both sides become strings, so that a route id "12" matches a numeric 12. The slice may hold a
  // different lesson, so the ids must agree too.
  const isDone = String(mlmLesson.id) === String(id) && wrongAnswerIds === undefined;
  useEffect(() => {
    // A screen that isn't in front must not navigate; the effect runs again when that changes.
    if (isDone || !isInFront) return;
    const { type, payload } = routeOf(courseId, id);
    dispatch(stateGo({ type, payload: { ...payload, redirect: true } }));
  }, [isInFront]);
  if (!isDone) return null;
  return (
    <Container>
      <View style={styles.page}>
        <LessonDone mlmLesson={mlmLesson as MlmLesson} isScreen />
      </View>
    </Container>
  );
}

const styles = StyleSheet.create({ page: { paddingVertical: 24 } });
