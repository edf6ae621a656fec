/*
 * Draws one notice as a dialog with a single button. It holds no open state: `isOpened` is
 * constantly true, and both ways of closing delete the notice by its id, so it disappears when its
 * parent stops rendering it.
 */
import { useDispatch } from 'react-redux';
import { deleteFlashMessage } from '@/core/flash/actions';
import type { FlashMessage } from '@/core/flash/records';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { PlainText } from '@/ui/classic/PlainText';

/** One notice, which has to be closed before the next one shows. */
export function FlashDialog({ id, message }: FlashMessage) {
  const dispatch = useDispatch();
  const close = () => void dispatch(deleteFlashMessage(id));
  return (
    <ConfirmDialog
      isOpened
      hideCancelButton
      confirmText={translate('close')}
      body={<PlainText>{message}</PlainText>}
      onConfirm={close}
      onClose={close}
    />
  );
}
