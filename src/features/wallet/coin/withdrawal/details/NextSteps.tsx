/*
 * Offers the steps open to the sender of coins: cancelling, and confirming where a confirmation is
 * waiting.
 */
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit/Button';
import { CancelWithdrawal } from '../../../fiat/on-its-way';
import { goToActionConfirmation } from '../actions';
import type { SentCoin } from '../standing';

interface Props {
  sent: SentCoin;
  /**
   * While this is true, confirming is disabled, so a withdrawal being called off can't be
   * confirmed from here.
   */
  cancelling: boolean;
  onCancel: () => void;
}

/** As long as the coins are still here, their sender can take them back, or confirm them. */
export function NextSteps({ sent, cancelling, onCancel }: Props) {
  const dispatch = useDispatch();
  // Without an id, cancelling stands alone as a light button; with one it becomes plain text
  // beside the confirm button.
  const canConfirm = !!sent.action_confirmation_id;
  return (
    <View style={styles.steps}>
      <View style={styles.step}>
        <CancelWithdrawal fullWidth type={canConfirm ? 'text' : 'light'} loading={cancelling} onCancel={onCancel} />
      </View>
      {canConfirm && (
        <View style={styles.step}>
          <Button
            fullWidth
            title={translate('button_confirm')}
            disabled={cancelling}
            onPress={() => void dispatch(goToActionConfirmation(sent))}
          />
        </View>
      )}
    </View>
  );
}

/**
 * Equal flex gives two steps half the row each, and a single one all of it.
 */
const styles = StyleSheet.create({ steps: { flexDirection: 'row', gap: 12 }, step: { flex: 1 } });
