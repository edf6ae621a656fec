/*
 * Draws an error in a modal with a single button. It keeps no state: the button and the modal both
 * report to `onClose`, and the dialog stays until the parent sets `open` to false.
 */
import type { ReactNode } from 'react';
import { translate } from '@/i18n/translate';
import { Dialog } from '../components/Dialog';
import { PlainText } from '../components/PlainText';
import { VButton } from '../components/VButton';
import { VModal } from '../components/VModal';

export interface ErrorDialogProps {
  open: boolean;
  onClose: () => void;
  /**
   * An empty string counts as none too: the general text `other_error` is shown instead.
   */
  message?: ReactNode;
}

/** Says that something failed, and why. */
export const ErrorDialog = ({ open, onClose, message }: ErrorDialogProps) => (
  <VModal open={open} onClose={onClose} size="md" testID="error">
    <Dialog isError testID="error">
      <Dialog.Header>{translate('DIALOGS_ERROR')}</Dialog.Header>
      <Dialog.Body>
        <PlainText size={16} color="danger">
          {message || translate('other_error')}
        </PlainText>
      </Dialog.Body>
      <Dialog.Footer>
        <VButton testID="error-dialog-close" variant="danger" onClick={onClose}>
          {translate('DIALOGS_OK')}
        </VButton>
      </Dialog.Footer>
    </Dialog>
  </VModal>
);
