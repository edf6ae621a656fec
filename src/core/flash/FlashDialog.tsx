/*
 * Draws one notice as a dialog with a single button. It is opened for as long as it is drawn:
 * confirming and closing both delete the notice by its id, and the list without it ends the
 * dialog.
 */
import { useDispatch } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { VText } from '@/ui/components/VText';
import { deleteFlashMessage } from './actions';
import type { FlashMessage } from './records';

/** One notice, which has to be closed before the next one shows. */
export function FlashDialog({ id, message }: FlashMessage) {
  const dispatch = useDispatch();
  const close = () => void dispatch(deleteFlashMessage(id));
  return (
    <ConfirmDialog
      isOpened
      hideCancelButton
      confirmText={translate('close')}
      body={<VText>{message}</VText>}
      onConfirm={close}
      onClose={close}
    />
  );
}
