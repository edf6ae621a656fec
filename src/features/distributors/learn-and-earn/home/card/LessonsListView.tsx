/*
 * Lists a course's lessons as links, with a mark after each that is done. A link goes to the
 * course's route with the lesson's id in the payload, so course and lesson open through the same
 * page.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VImage } from '@/ui/classic/VImage';
import { RootLink } from '@/ui/shared/RootLink';
import type { CourseLesson } from '../../records';

/**
 * Just the fields drawn here, so shorter lesson records fit as well.
 */
type Item = Pick<CourseLesson, 'id' | 'title' | 'completed'>;

/** The way to each lesson of a course, and which of them are done. */
export const LessonsListView = ({ lessons, courseId }: { lessons: Item[]; courseId: string | number }) => (
  <View style={styles.list}>
    {lessons.map(lesson => (
      <LessonItem key={lesson.id} lesson={lesson} courseId={courseId} />
    ))}
  </View>
);

const LessonItem = ({ lesson, courseId }: { lesson: Item; courseId: string | number }) => (
  <View style={styles.item}>
    <View style={styles.title}>
      <RootLink isTarget to={{ type: 'root.mlmTrainingCourseDetail', payload: { id: courseId, lesson: lesson.id } }}>
        {`• ${lesson.title}`}
      </RootLink>
    </View>
    {lesson.completed && (
      <VImage src="/learn-and-earn/lesson_completed.png" width={13} height={15} label={translate('complete')} />
    )}
  </View>
);

/**
 * A long title shrinks and wraps instead of pushing the mark out of the row.
 */
const styles = StyleSheet.create({
  list: { gap: 4 },
  item: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
});
