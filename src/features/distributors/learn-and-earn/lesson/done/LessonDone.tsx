/*
 * Tells the user that a lesson or a whole course is done, and offers the way on. Everything turns
 * on the next pending lesson id in the store: with one, the title of this lesson is shown and the
 * button opens the next; without one, the course counts as done, its reward is shown and the
 * button leads to all courses.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserMlmCertificated } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import { ALL_COURSES } from '../../allCourses';
import type { MlmLesson } from '../../records';
import { selectLessonDetail } from '../../slice';
import { useLessonRoute } from '../../useLessonRoute';
import { Certificate } from './Certificate';
import { CourseReward } from './CourseReward';

interface Props {
  mlmLesson: MlmLesson;
  /** A screen of its own is over when somebody goes on: nobody is congratulated again on the way back. */
  isScreen?: boolean;
}

/** What a finished lesson has brought, and where to go on. */
export function LessonDone({ mlmLesson, isScreen }: Props) {
  const dispatch = useDispatch();
  const routeOf = useLessonRoute();
  const { nextPendingLessonId: next, wasCertified } = useSelector(selectLessonDetail);
  // Compared with wasCertified, so that the certificate appears only when this completion brought
  // it: false before and true now shows it, true both times doesn't.
  const isCertified = useSelector(selectUserMlmCertificated);
  const { type, payload } = next ? routeOf(mlmLesson.mlm_course_id, next) : ALL_COURSES;
  // As a screen of its own it adds redirect to the payload; inside the lesson card the payload
  // goes out unchanged.
  const goOn = () => void dispatch(stateGo({ type, payload: isScreen ? { ...payload, redirect: true } : payload }));
  return (
    <View role="status" style={styles.done}>
      <Icon name="check-circle" size={48} color="green500" />
      <VText heading={2} type="h4" align="center">
        {translate(next ? 'lesson_done' : 'course_done')}
      </VText>
      {next ? (
        <VText type="l2" align="center">
          {mlmLesson.title}
        </VText>
      ) : (
        <CourseReward courseId={mlmLesson.mlm_course_id} />
      )}
      {isCertified && !wasCertified && <Certificate />}
      <Button title={translate(next ? 'lesson_next' : 'courses_more')} onPress={goOn} />
    </View>
  );
}

const styles = StyleSheet.create({
  done: { alignItems: 'center', gap: 12, padding: 24, borderRadius: 4, backgroundColor: COLORS.green50 },
});
