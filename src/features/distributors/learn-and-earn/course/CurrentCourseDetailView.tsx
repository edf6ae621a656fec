/*
 * Shows a course's title and description above its lessons, with a login button for strangers. The
 * lessons are not taken from the course record: the container gets the course's id and loads them
 * by itself, so they can still be loading or fail while the head already stands.
 */
import { StyleSheet } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { ALL_COURSES } from '../allCourses';
import { LogInButton } from '../LogInButton';
import type { MlmCourse } from '../records';
import { CourseLessonsContainer } from './CourseLessonsContainer';

/** The course with the list of its lessons, each of which has its own page. */
export const CurrentCourseDetailView = ({ mlmCourse }: { mlmCourse: MlmCourse }) => (
  <>
    <PageHead title={mlmCourse.title} back={ALL_COURSES} />
    <Card style={styles.card}>
      <VText type="l2">{mlmCourse.description}</VText>
      {!useIsLoggedIn() && <LogInButton align="left" title={translate('course_log_in')} />}
      <CourseLessonsContainer filters={{ courseId: mlmCourse.id }} />
    </Card>
  </>
);

const styles = StyleSheet.create({ card: { gap: 16 } });
