import { useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { clockText } from '@/ui/base/clockText';
import { useTimeLeft } from '@/ui/base/timers';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface TimerProps {
  deadlineRemainingSeconds: number;
  /** When those seconds were told, in ms since the epoch: they run from there, however often this is drawn anew. */
  knownAt?: number;
  onComplete?: () => void;
}

/** How long there is to pay. */
export function MerchantPaymentCountDownTimer({ deadlineRemainingSeconds, knownAt, onComplete }: TimerProps) {
  const [firstSeen] = useState(Date.now);
  const end = (knownAt ?? firstSeen) + deadlineRemainingSeconds * 1000;
  // Worked out once for each answer: another duration would begin anew.
  const duration = useMemo(() => Math.max(0, end - Date.now()), [end]);
  const seconds = Math.ceil(useTimeLeft(duration, { onComplete }) / 1000);
  const color = seconds < 60 ? 'red500' : 'text600';
  return (
    <View role="timer" style={styles.line}>
      <Icon name="clock" size={16} color={color} />
      <VText color={color}>{translate('merchant_time_left')}</VText>
      <VText bold color={color} style={styles.digits}>
        {clockText(seconds)}
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  digits: { fontVariant: ['tabular-nums'] },
});
