/*
 * Shows a labelled countdown to a deadline, in two-digit figures that don't shift as they change.
 */
import { StyleSheet, View } from 'react-native';
import { translate, withColon } from '@/i18n';
import { useCountdown } from '@/ui/base/useCountdown';
import { VText } from '@/ui/kit/VText';

/** How long somebody has, until a moment in ms since the epoch. */
export function TimeRemaining({ deadline }: { deadline: number }) {
  const [days, hours, minutes, seconds] = useCountdown(deadline);
  const allHours = days * 24 + hours;
  // One day, two hours, three minutes and four seconds read 26:03:04. Without a full hour the
  // first part goes, so five minutes and nine seconds read 05:09.
  const parts = allHours > 0 ? [allHours, minutes, seconds] : [minutes, seconds];
  return (
    <View role="timer" style={styles.row}>
      <VText type="l4">{withColon(translate('time_remaining'))}</VText>
      <VText type="l4" bold style={styles.figures}>
        {parts.map(part => String(part).padStart(2, '0')).join(':')}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4 },
  figures: { fontVariant: ['tabular-nums'] },
});
