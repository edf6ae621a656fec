import { useDispatch, useSelector } from 'react-redux';
import { toggleSystemMessagesPopup } from '@/core/notifications/actions';
import { selectSystemMessagesPopupOpened } from '@/core/notifications/slice';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/components/ConfirmDialog';
import { later } from '@/ui/shared/later';
import { setNoticeMessagesPopupLastClosedAt } from './lastClosed';

const MessageList = later(async () => (await import('./MessageList')).MessageList);

/** What the operator tells everybody. */
export function SystemMessagesDialog() {
  const dispatch = useDispatch();
  const isOpened = useSelector(selectSystemMessagesPopupOpened);
  const close = () => {
    dispatch(toggleSystemMessagesPopup(false));
    void setNoticeMessagesPopupLastClosedAt();
  };
  return (
    <ConfirmDialog
      isOpened={isOpened}
      title={translate('system_messages')}
      body={<MessageList />}
      hideCancelButton
      confirmText={translate('close')}
      onConfirm={close}
      onClose={close}
    />
  );
}
