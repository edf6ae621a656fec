/*
 * Lays out the reading part of a lesson from top to bottom: duration, description, video and
 * article. The completed mark appears only for a completed lesson, and the video only when there
 * is a URL. It keeps no state, so LessonCard can take it away for the questions and bring it back.
 */
import { StyleSheet, View } from 'react-native';
import { Video } from '@/ui/classic/Video';
import { VText } from '@/ui/kit/VText';
import { ArticleContent } from '@/ui/shared/article/ArticleContent';
import type { MlmLesson } from '../records';
import { LessonCompletedIndicator } from './LessonCompletedIndicator';
import { LessonDuration } from './LessonDuration';

/** What a lesson teaches. */
export const LessonInfoBlock = ({ mlmLesson }: { mlmLesson: MlmLesson }) => (
  <View style={styles.lesson}>
    <View style={styles.facts}>
      <LessonDuration minutes={mlmLesson.estimated_reading_minutes} />
      {mlmLesson.completed && <LessonCompletedIndicator />}
    </View>
    <VText type="l2" color="text600">
      {mlmLesson.description}
    </VText>
    {mlmLesson.video_url && <Video url={mlmLesson.video_url} />}
    <View>
      <ArticleContent content={mlmLesson.content} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  lesson: { gap: 16 },
  facts: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
