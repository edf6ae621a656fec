/*
 * Asks whether to pay in what a swap lacks. It keeps no state: the caller opens it and words the
 * message, and closing it in any way counts as cancelling.
 */
import type { ReactNode } from 'react';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';

interface Props {
  isOpened: boolean;
  message: ReactNode;
  onConfirm(): void;
  onCancel(): void;
}

/** The wallet holds less than is to be swapped. */
export const AskToDepositDialog = ({ isOpened, message, onConfirm, onCancel }: Props) => (
  <ConfirmDialog
    isOpened={isOpened}
    modalSize="md"
    title={translate('DIALOGS_CONFIRMATION')}
    body={message}
    cancelText={translate('cancel')}
    confirmText={translate('deposit')}
    onConfirm={onConfirm}
    onClose={onCancel}
  />
);
