/*
 * Shows the operator's messages in a dialog with a single button. Pressing it and dismissing the
 * dialog both call closeModal, so the caller handles closing in one place.
 */
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { MessageList } from './MessageList';

interface MessagesPopupProps {
  isOpened: boolean;
  closeModal(): void;
}

export const MessagesPopup = ({ isOpened, closeModal }: MessagesPopupProps) => (
  <ConfirmDialog
    isOpened={isOpened}
    title={translate('system_messages')}
    body={<MessageList />}
    hideCancelButton
    confirmText={translate('close')}
    onConfirm={closeModal}
    onClose={closeModal}
  />
);
