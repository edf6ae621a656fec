import { StyleSheet, View } from 'react-native';
import { translate, withColon } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** How long one reads. Nothing takes less than a minute. */
export const lessonEstimateLearningTime = (minutes?: number) =>
  minutes && minutes > 1 ? `${minutes} ${translate('time_format_minutes')}` : `1 ${translate('time_format_minute')}`;

export const LessonDuration = ({ minutes }: { minutes?: number }) => (
  <View style={styles.row}>
    <Icon name="clock" size={20} color="text500" />
    <VText>
      {withColon(translate('estimate_lesson_duration'))}{' '}
      <VText color="primaryA">{lessonEstimateLearningTime(minutes)}</VText>
    </VText>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
