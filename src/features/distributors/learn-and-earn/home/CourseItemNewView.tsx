/*
 * Draws a course with picture and words in a row on wide screens and in a column on narrow ones.
 * The bar is left out while completedLessonsCount is undefined, whereas zero shows an empty one;
 * the button takes undefined for zero. The caller decides through showHR whether a line goes above
 * the card.
 */
import { StyleSheet, View } from 'react-native';
import { Hr } from '@/ui/classic/Hr';
import { VImage } from '@/ui/classic/VImage';
import { useMdScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';
import { percentageOf } from '../percentageOf';
import type { CourseCardProps } from './CourseItemView';
import { CourseCompletionAward } from './card/CourseCompletionAward';
import { CourseProgressView } from './card/CourseProgressView';
import { JoinButton } from './card/JoinButton';

/** A course with its picture beside it. */
export function CourseItemNewView({ course, joinClick, completedLessonsCount, showHR }: CourseCardProps) {
  // On a narrow screen the styles below become false, which React Native skips, so picture and
  // words take the full width.
  const isWide = useMdScreen();
  return (
    <View style={styles.card}>
      {showHR && <Hr size="none" />}
      <View style={isWide ? styles.row : styles.column}>
        <View style={isWide && styles.picture}>
          <VImage src={course.cover_image_url} borderRadius={4} label="" />
        </View>
        <View style={[styles.words, isWide && styles.beside]}>
          <VText heading={2} type="h4">
            {course.title}
          </VText>
          <VText type="l2" color="text600">
            {course.description}
          </VText>
          <CourseCompletionAward award={course.reward} />
          {completedLessonsCount !== undefined && (
            <CourseProgressView percentage={percentageOf(course, completedLessonsCount)} />
          )}
          <JoinButton {...{ course, completedLessonsCount }} onPress={joinClick} />
        </View>
      </View>
    </View>
  );
}

/**
 * In a row the picture takes 35% and the words, through flex, what is left after the gap.
 */
const styles = StyleSheet.create({
  card: { gap: 24 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  column: { gap: 16 },
  picture: { width: '35%' },
  words: { gap: 12 },
  beside: { flex: 1 },
});
