/*
 * Tells the user that a lesson or the whole course is done, and offers the next step. Whether a
 * pending lesson is left decides the heading, the middle part and the button together: with one,
 * its title and the way to the next lesson; without, the course reward and the way to the other
 * courses.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { selectUserMlmCertificated } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';
import type { MlmLesson } from '../../records';
import { selectLessonDetail } from '../../slice';
import { useLessonRoute } from '../../useLessonRoute';
import { Certificate } from './Certificate';
import { CourseReward } from './CourseReward';

/** What a finished lesson has brought, and where to go on. */
export function LessonDone({ mlmLesson }: { mlmLesson: MlmLesson }) {
  const dispatch = useDispatch();
  const routeOf = useLessonRoute();
  const next = useSelector(selectLessonDetail).nextPendingLessonId;
  const isCertified = useSelector(selectUserMlmCertificated);
  // Keeps the value of the first render. The certificate therefore shows only when the flag turns
  // true while this is mounted: false and then true shows it, true from the start doesn't.
  const wasCertified = useRef(isCertified).current;
  // A missing next lesson is read as the end of the course, so the button leads back to the
  // overview of all courses.
  const to = next ? routeOf(mlmLesson.mlm_course_id, next) : { type: 'root.mlm', payload: { group: 'learn-and-earn' } };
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
      <Button title={translate(next ? 'lesson_next' : 'courses_more')} onPress={() => void dispatch(stateGo(to))} />
    </View>
  );
}

const styles = StyleSheet.create({
  done: { alignItems: 'center', gap: 12, padding: 24, borderRadius: 4, backgroundColor: COLORS.green50 },
});
