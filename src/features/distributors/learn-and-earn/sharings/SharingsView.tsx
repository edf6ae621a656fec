import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { VText } from '@/ui/kit/VText';
import { CreateSharing } from './create/CreateSharing';
import type { LessonDiscussionProps } from './LaeSharingAndConsideration';
import { SharingSummary } from './SharingSummary';
import { SharingsList } from './SharingsList';
import { useSharings } from './useSharings';

/** Everybody asks and answers; a story is written by who has learned the lesson. */
export function SharingsView({ mlmLesson: { id, completed }, forQuestion = false }: LessonDiscussionProps) {
  const list = useSharings(id, forQuestion);
  return (
    <View style={styles.column}>
      {!forQuestion && <SharingSummary sharingsCount={list.meta?.total_items ?? 0} />}
      {/* The form of the other list waits out of sight, with what has been typed or is being sent. */}
      <View style={!forQuestion && styles.away}>
        <CreateSharing lessonId={id} forQuestion />
      </View>
      <View style={forQuestion && styles.away}>
        {completed ? (
          <CreateSharing lessonId={id} forQuestion={false} />
        ) : (
          <VText color="text500">{translate('sharing_finish_lesson_first')}</VText>
        )}
      </View>
      <SharingsList key={`${forQuestion}`} {...list} loadMoreText={translate('show_more')} />
    </View>
  );
}

const styles = StyleSheet.create({ column: { gap: 16 }, away: { display: 'none' } });
