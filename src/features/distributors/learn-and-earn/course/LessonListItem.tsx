/*
 * Draws one lesson of the list with its title, reading time, description and a button to open it.
 * The button stays visible to strangers but is disabled until they log in. The mark beside the
 * title depends on `completed`, which the list works out, not on the lesson.
 */
import { StyleSheet, View } from 'react-native';
import { useIsLoggedIn } from '@/core/session';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { LessonCompletedIndicator } from '../lesson/LessonCompletedIndicator';
import { LessonDuration } from '../lesson/LessonDuration';
import type { MlmLessonRow } from '../records';

interface Props {
  /**
   * Missing when the list has an id but no row for it.
   */
  lesson?: MlmLessonRow;
  completed: boolean;
  goToLesson(): void;
}

/** A lesson with what it is about and how long it takes. */
export function LessonListItem({ lesson, completed, goToLesson }: Props) {
  // Has to stand above the early return, since hooks must run in the same order at each render.
  const isLoggedIn = useIsLoggedIn();
  if (!lesson) return null;
  return (
    <View testID={`mlm_lesson_${lesson.id}`} style={styles.item}>
      <View style={styles.title}>
        <VText testID="lesson_title" heading={2} bold size={20}>
          {lesson.title}
        </VText>
        {completed && <LessonCompletedIndicator />}
      </View>
      <LessonDuration minutes={lesson.estimated_reading_minutes} />
      <VText type="l2">{lesson.description}</VText>
      <Button
        type="light"
        size="small"
        align="left"
        borderColor="gray300"
        title={translate('learn_now')}
        disabled={!isLoggedIn}
        onPress={goToLesson}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 12 },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 8 },
});
