/*
 * Shows a course's cover, reward and progress, and leads the reader to a lesson. Progress and the
 * button to go on are for those who are logged in, while others get the login in their place.
 * Everything is worked out from the lessons inside the course record, so a refreshed course moves
 * both the percentage and the next lesson.
 */
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { stateGo } from '@/navigation';
import { VImage } from '@/ui/classic/VImage';
import { Card } from '@/ui/kit/Card';
import { useLgScreen } from '@/ui/kit/config/screens';
import { CourseCompletionAward } from '../home/card/CourseCompletionAward';
import { CourseProgressView } from '../home/card/CourseProgressView';
import { JoinButton } from '../home/card/JoinButton';
import { LogInButton } from '../LogInButton';
import { percentageOf } from '../percentageOf';
import type { MlmCourse } from '../records';
import { MlmGeneral } from '../sharings/MlmGeneral';
import { useLessonRoute } from '../useLessonRoute';
import { VerifyFirst } from '../VerifyFirst';

/** What the course is about, what it brings, and the way to the lesson that comes next. */
export function CourseOverview({ mlmCourse }: { mlmCourse: MlmCourse }) {
  const dispatch = useDispatch();
  const currentUser = useCurrentUser();
  const routeOf = useLessonRoute();
  const { lessons } = mlmCourse;
  // The first lesson not completed, or the very first when all are done. With lessons done, open,
  // done it is the second. A course without lessons gives undefined, and then no button is drawn.
  const next = lessons.find(({ completed }) => !completed) ?? lessons[0];
  // Counts completed lessons wherever they stand, so done, open, done gives 2 although the second
  // comes next.
  const done = lessons.filter(({ completed }) => completed).length;
  return (
    <Card style={styles.card}>
      <VImage src={mlmCourse.cover_image_url} width={useLgScreen() ? 360 : undefined} borderRadius={4} label="" />
      <CourseCompletionAward award={mlmCourse.reward} />
      <VerifyFirst />
      {currentUser && <CourseProgressView percentage={percentageOf(mlmCourse, done)} />}
      {!currentUser && <LogInButton align="left" title={translate('course_log_in')} />}
      {currentUser && next && (
        <JoinButton
          course={mlmCourse}
          completedLessonsCount={done}
          onPress={() => void dispatch(stateGo(routeOf(mlmCourse.id, next.id)))}
        />
      )}
      <MlmGeneral mlmCourse={mlmCourse} currentUser={currentUser} courseId={mlmCourse.id} />
    </Card>
  );
}

const styles = StyleSheet.create({ card: { gap: 16 } });
