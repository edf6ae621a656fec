/*
 * Puts the page head, which leads back to the course, above the lesson. The key gives another
 * lesson fresh local state.
 */
import { PageHead } from '@/navigation/location/PageHead';
import type { MlmLesson } from '../records';
import { LessonPanel } from './LessonPanel';

export const LessonDetailView = ({ mlmLesson }: { mlmLesson: MlmLesson }) => (
  <>
    <PageHead
      title={mlmLesson.title}
      back={{ type: 'root.mlmTrainingCourseDetail', payload: { id: mlmLesson.mlm_course_id } }}
    />
    <LessonPanel key={mlmLesson.id} mlmLesson={mlmLesson} />
  </>
);
