/*
 * Draws the invitation to subscribe, its button and what came of the last try, and leaves state
 * and timing to its container. The aria-live box stays mounted while the messages inside come and
 * go, since screen readers announce changes within a region that is already there.
 */
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { COLORS } from '@/ui/kit/config/colors';
import { useLgScreen } from '@/ui/kit/config/screens';
import { VText } from '@/ui/kit/VText';

interface Props {
  isDone: boolean;
  hasFailed: boolean;
  onSubscribe(): void;
}

export function EmailSubscriptionView({ isDone, hasFailed, onSubscribe }: Props) {
  // The words are a real heading on wide screens and plain bold text on narrow ones.
  const isWide = useLgScreen();
  return (
    <View style={styles.box}>
      <VText align="center" {...(isWide ? { heading: 3, type: 'h5' } : { type: 'l2', bold: true })}>
        {translate('learn_and_earn_subscribe_email')}
      </VText>
      <Button size="small" wider title={translate('register')} onPress={onSubscribe} />
      <View aria-live="polite">
        {isDone && (
          <VText align="center" color="green600">
            {translate('subscribe_lae_success')}
          </VText>
        )}
        {hasFailed && (
          <VText align="center" color="red500">
            {translate('fetching_data_error')}
          </VText>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', gap: 12, padding: 24, borderRadius: 4, backgroundColor: COLORS.violet40 },
});
