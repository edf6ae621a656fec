/*
 * Shows a clock with the estimated reading time in minutes. A missing value counts as 1 and lower
 * ones are raised to 1, so undefined and 0 both give 1, while 7 stays 7.
 */
import { StyleSheet, View } from 'react-native';
import { formatTime } from '@/core/dates';
import { beforeValue, translate } from '@/i18n';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

/** How long one reads. Nothing takes less than a minute. */
export const LessonDuration = ({ minutes }: { minutes?: number }) => (
  <View style={styles.row}>
    <Icon name="clock" size={20} color="text500" />
    <VText>
      {beforeValue(translate('estimate_lesson_duration'))}
      <VText color="primaryA">{formatTime(Math.max(minutes ?? 1, 1), 'minute')}</VText>
    </VText>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', alignItems: 'center', gap: 8 } });
