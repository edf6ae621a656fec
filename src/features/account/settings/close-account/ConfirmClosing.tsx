/*
 * Asks for the final confirmation and sends the request with the reason, which is held locally and
 * may be empty. The dialog isn't closed by confirming: the slice hides it when the routine reports
 * success.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { closeAccountRequest, hideConfirm } from '@/features/verification/alerts/actions';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Input } from '@/ui/kit/Input';
import { VText } from '@/ui/kit/VText';

/** The second yes, with room for a word about why. It stays open when the request fails. */
export function ConfirmClosing() {
  const dispatch = useDispatch();
  const [reason, setReason] = useState('');
  const hide = () => void dispatch(hideConfirm());
  // The effect returns hide as its cleanup and doesn't call it on mount. Leaving the page thus
  // resets the flag in the store, which would otherwise open the dialog at the next visit.
  useEffect(() => hide, []);
  // The promise of onConfirm resolves when the routine calls onEnd, after success and failure
  // alike.
  return (
    <ConfirmDialog
      isOpened
      isLoss
      testID="confirm-closing"
      title={translate('close_account_question')}
      body={
        <View style={styles.form}>
          <VText>{translate('close_account_consequence')}</VText>
          <Input
            multiline
            id="reason"
            label={translate('close_account_reason')}
            value={reason}
            onChangeText={setReason}
          />
        </View>
      }
      confirmText={translate('close_my_account')}
      cancelText={translate('cancel_close_account_request')}
      onConfirm={() => new Promise<void>(resolve => dispatch(closeAccountRequest({ reason }, resolve)))}
      onClose={hide}
    />
  );
}

const styles = StyleSheet.create({ form: { gap: 16 } });
