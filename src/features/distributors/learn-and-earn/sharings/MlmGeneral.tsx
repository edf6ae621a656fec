/*
 * Lays out a course from its props alone: the description, the share buttons, then a heading and a
 * text for each lesson in the order given. The shared address is built from the course id and, if
 * there is one, the current user.
 */
import { StyleSheet, View } from 'react-native';
import type { CurrentUserRecord } from '@/core/session/records';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { ShareButtons } from '@/ui/shared/ShareButtons';
import type { MlmCourse } from '../records';
import { sharedCourseAddress } from './sharedCourseAddress';

/**
 * Three fields of the course are enough, so a caller needs no full record; the id comes separately
 * and may be text, as in an address.
 */
interface Props {
  mlmCourse: Pick<MlmCourse, 'title' | 'description' | 'lessons'>;
  currentUser?: CurrentUserRecord;
  courseId: string | number;
}

/** What a course is about, lesson by lesson, and the way to show it to friends. */
export const MlmGeneral = ({ mlmCourse: { title, description, lessons }, currentUser, courseId }: Props) => (
  <View testID="course-share-btns" style={styles.column}>
    <VText type="l2">{description}</VText>
    <ShareButtons label={translate('share_course')} title={title} url={sharedCourseAddress(courseId, currentUser)} />
    {lessons.map(lesson => (
      <View key={lesson.id} style={styles.lesson}>
        <VText heading={2} type="h6" bold>
          {lesson.title}
        </VText>
        <VText>{lesson.description}</VText>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({ column: { gap: 16 }, lesson: { gap: 4 } });
