import { useDispatch, useSelector } from 'react-redux';
import { selectFlashMessages } from '@/core/flash';
import { deleteFlashMessage } from '@/core/flash/actions';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { VText } from '@/ui/components/VText';

/** The notices of the page, one after the other: the next one shows when this one is closed. */
export function FlashDialog() {
  const [first] = useSelector(selectFlashMessages);
  const dispatch = useDispatch();
  if (!first) return null;
  const close = () => void dispatch(deleteFlashMessage(first.id));
  return (
    <ConfirmDialog
      key={first.id}
      isOpened
      hideCancelButton
      confirmText={translate('close')}
      body={<VText>{first.message}</VText>}
      onConfirm={close}
      onClose={close}
    />
  );
}
