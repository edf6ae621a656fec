/*
 * Lays out a course in two columns, with the overview or one lesson in the wide one and the list
 * of lessons in the other. The list comes from the course record, so it changes when the course is
 * refreshed. The lesson's id is also its key: going to another lesson mounts it afresh, and no
 * local state is carried over.
 */
import { StyleSheet } from 'react-native';
import { translate } from '@/i18n';
import { PageHead } from '@/navigation/location/PageHead';
import { Col } from '@/ui/classic/Col';
import { Row } from '@/ui/classic/Row';
import { Card } from '@/ui/kit/Card';
import { VText } from '@/ui/kit/VText';
import { ALL_COURSES } from '../allCourses';
import { LessonsListView } from '../home/card/LessonsListView';
import type { MlmCourse } from '../records';
import { CourseOverview } from './CourseOverview';
import { LessonInCourse } from './LessonInCourse';

interface Props {
  mlmCourse: MlmCourse;
  /**
   * Without it the overview shows and the way back leads to all courses; with it, back leads to
   * the course.
   */
  lessonId?: string;
}

/** The course with everything inside it: its overview or the chosen lesson, and beside it the way to each lesson. */
export const Revamp = ({ mlmCourse, lessonId }: Props) => (
  <>
    <PageHead
      title={mlmCourse.title}
      back={lessonId ? { type: 'root.mlmTrainingCourseDetail', payload: { id: mlmCourse.id } } : ALL_COURSES}
    />
    <Row verticalSpacing="md">
      <Col lg={8}>
        {lessonId ? (
          <LessonInCourse key={lessonId} lessonId={lessonId} courseId={mlmCourse.id} />
        ) : (
          <CourseOverview mlmCourse={mlmCourse} />
        )}
      </Col>
      <Col lg={4}>
        <Card style={styles.lessons}>
          <VText heading={2} type="h5">
            {translate('course_lessons')}
          </VText>
          <LessonsListView lessons={mlmCourse.lessons} courseId={mlmCourse.id} />
        </Card>
      </Col>
    </Row>
  </>
);

const styles = StyleSheet.create({ lessons: { gap: 8 } });
