/*
 * Counts down and then calls goBack, with one button to leave at once and one to stay. Both clear
 * the store's flag that keeps this component shown; leaving does so first and then goes.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { isTestEnv } from '@/platform/target';
import { useTimeLeft } from '@/ui/base/timers';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { setShowingRedirectButton } from '../actions';

const DURATION = isTestEnv ? 30_000 : 5000;

interface Props {
  merchantName: string;
  goBack(): void;
}

/** Takes the payer back to the merchant in a moment, unless they want to stay. */
export function WayBackCountdown({ merchantName, goBack }: Props) {
  const dispatch = useDispatch();
  const stay = () => void dispatch(setShowingRedirectButton({ redirectCountdownRunning: false }));
  const leave = () => {
    // Comes before goBack, so the flag is already down when the page is left.
    stay();
    goBack();
  };
  // It leaves with the last second: nobody reads a zero.
  const left = useTimeLeft(DURATION - 1000, { interval: 200, onComplete: leave });
  // Adds back the second that the timer was given less: 5000 starts it at 4000, which reads (4000
  // + 1000) / 1000 = 5, and 200 ms before the end it reads 1.
  const seconds = Math.floor((left + 1000) / 1000);
  return (
    <View style={styles.choice}>
      <Button
        testID="btn-merchant-redirect"
        fullWidth
        title={`${translate('redirect_to', { url: merchantName })} (${seconds}s)`}
        onPress={leave}
      />
      <VText color="text600">{translate('otherwise')}</VText>
      <Button
        testID="btn-merchant-redirect-cancel"
        type="light"
        fullWidth
        title={translate('Stay here')}
        onPress={stay}
      />
    </View>
  );
}

const styles = StyleSheet.create({ choice: { alignSelf: 'stretch', alignItems: 'center', gap: 8 } });
