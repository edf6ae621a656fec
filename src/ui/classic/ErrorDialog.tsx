/*
 * Fills a modal with an error's title, message and a single button. The caller holds the open
 * state.
 */
import type { ReactNode } from 'react';
import { translate } from '@/i18n/translate';
import { Dialog } from './Dialog';
import { PlainText } from './PlainText';
import { VButton } from './VButton';
import { VModal } from './VModal';

export interface ErrorDialogProps {
  open: boolean;
  /**
   * Serves both the modal's own closing and the button, so it has to set `open` to false.
   */
  onClose: () => void;
  /**
   * A general error text takes its place when it is missing or empty.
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
