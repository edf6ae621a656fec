import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { VText } from '@/ui/kit/VText';
import { withdrawalFiatWizardConfirm } from '../confirm/slice';

/** Leads to the last look: nothing leaves with this press. */
export const ContinueButton = ({ onPress }: { onPress(): void }) => (
  <View style={styles.step}>
    <Button
      fullWidth
      testID="btn-check-withdrawal"
      title={translate('continue')}
      // The last one is still on its way: on a broken line that can take a while.
      loading={useSelector(withdrawalFiatWizardConfirm.select).submitting}
      onPress={onPress}
    />
    <VText type="l4" color="text500" align="center">
      {translate('fiat_withdrawal_check_note')}
    </VText>
  </View>
);

const styles = StyleSheet.create({ step: { gap: 8 } });
