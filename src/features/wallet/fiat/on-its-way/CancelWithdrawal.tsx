/*
 * Draws a button that opens a confirmation dialog, and calls onCancel only once that is confirmed.
 * Closing the dialog changes nothing but the local state.
 */
import { useState } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { Button, type ButtonProps } from '@/ui/kit/Button';

interface CancelWithdrawalProps extends Omit<ButtonProps, 'onPress'> {
  onCancel(): void;
}

/** Calls off what is leaving a wallet, after a question: some have waited for days, and a thumb slips easily. */
export function CancelWithdrawal({ onCancel, ...button }: CancelWithdrawalProps) {
  const [isAsking, setAsking] = useState(false);
  const close = () => setAsking(false);
  // The button's props are spread after the title, so a caller can replace it, but before onPress,
  // so the question cannot be skipped.
  return (
    <>
      <Button title={translate('cancel_withdrawal')} {...button} onPress={() => setAsking(true)} />
      {isAsking && (
        <ConfirmDialog
          isOpened
          isLoss
          modalSize="sm"
          title={translate('cancel_withdrawal_question')}
          body={translate('cancel_withdrawal_result')}
          cancelText={translate('cancel_withdrawal_keep')}
          confirmText={translate('cancel_withdrawal_confirm')}
          onClose={close}
          onConfirm={() => {
            // The dialog closes without waiting for the outcome, which is the caller's to show.
            close();
            onCancel();
          }}
        />
      )}
    </>
  );
}
