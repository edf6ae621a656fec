/*
 * Shows a dialog as long as the store holds a downloadNoticeType, and dispatches
 * hideDownloadNotice when the user confirms or closes it.
 */
import { useDispatch, useSelector } from 'react-redux';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { hideDownloadNotice } from '../actions';
import { investmentsList } from '../slice';

/** Says that a list is on its way by mail, until it is closed. */
export function DownloadNotice() {
  const dispatch = useDispatch();
  // Null means no notice. The body then falls to the finalized wording, which the closed dialog
  // does not show.
  const { downloadNoticeType: type } = useSelector(investmentsList.select);
  const hide = () => void dispatch(hideDownloadNotice());
  return (
    <ConfirmDialog
      isOpened={type !== null}
      hideCancelButton
      buttonsAlignedRight
      confirmText={translate('close')}
      onConfirm={hide}
      onClose={hide}
      body={translate(`message_auto_send_csv_via_email_for_${type === 'open' ? 'open' : 'finalized'}_investments`)}
    />
  );
}
