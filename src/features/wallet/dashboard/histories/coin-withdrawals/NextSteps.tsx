/*
 * Offers the sender a cancel button, and a confirm button when the record carries an
 * action_confirmation_id. What a press does is left to the two callbacks; the slice is read just
 * to learn whether a cancel is running.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { Button } from '@/ui/kit';
import type { SentCoin } from '../../../coin/withdrawal/standing';
import { CancelWithdrawal } from '../../../fiat/on-its-way';
import { coinWithdrawalHistory } from './slice';

interface Props {
  sent: SentCoin;
  onCancel(): void;
  onConfirm(): void;
}

/** As long as the coins are still here, they can be taken back. */
export function NextSteps({ sent, onCancel, onConfirm }: Props) {
  // The id is in this list from the cancel action until cancelEnded, so Cancel shows as loading
  // and Confirm stays disabled meanwhile.
  const isCancelling = useSelector(coinWithdrawalHistory.select).cancelling.includes(sent.id);
  return (
    <View style={styles.steps}>
      <CancelWithdrawal
        type="text"
        size="extra-small"
        title={translate('button_cancel')}
        loading={isCancelling}
        onCancel={onCancel}
      />
      {sent.action_confirmation_id && (
        <Button size="extra-small" title={translate('button_confirm')} disabled={isCancelling} onPress={onConfirm} />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ steps: { flexDirection: 'row', justifyContent: 'flex-end', gap: 12 } });
