/*
 * Shows how long an instruction code has left, and once that is over an alert with a button for a
 * new one. It keeps no state of its own: when the countdown completes it calls expire, the state
 * passed in comes back with isExpired set, and the alert takes the countdown's place.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Alert } from '@/ui/classic/Alert';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { CountdownTimer } from '@/ui/shared/CountdownTimer';
import type { InstructionState } from './useInstruction';

/** How long a code is still good; afterwards the way to a new one. */
export function Deadline({ code, timeLeft, isTaken, isExpired, isRenewing, expire, renew }: InstructionState) {
  if (isTaken || !code) return null;
  if (isExpired)
    return (
      <Alert variant="warning" testID="instruction-expired">
        <View role="alert" style={styles.over}>
          <VText>{translate('document_uploading_time_has_expired')}</VText>
          <Button size="small" loading={isRenewing} title={translate('document_new_code')} onPress={renew} />
        </View>
      </Alert>
    );
  // By this device's clock the code is already over, which proves nothing: without a countdown,
  // expire isn't called from here.
  if (timeLeft === 0) return null;
  return (
    <View style={styles.line}>
      {translate('random_instruction_expired_after', { randomInstruction: code })}
      <VText bold>
        <CountdownTimer initialTimeRemaining={timeLeft} onComplete={expire} />
      </VText>
    </View>
  );
}

const styles = StyleSheet.create({
  over: { flexShrink: 1, gap: 12, alignItems: 'flex-start' },
  line: { flexDirection: 'row', flexWrap: 'wrap', gap: 4 },
});
