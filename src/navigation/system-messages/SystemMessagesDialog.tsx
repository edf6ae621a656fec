/*
 * Ties the popup to the store: a flag there opens it, and closing it clears the flag. The popup's
 * code is loaded by a dynamic import.
 */
import { useDispatch, useSelector } from 'react-redux';
import { toggleSystemMessagesPopup } from '@/core/notifications/actions';
import { selectSystemMessagesPopupOpened } from '@/core/notifications/slice';
import { popupOnDemand } from '@/ui/base/popupOnDemand';
import { setNoticeMessagesPopupLastClosedAt } from './lastClosed';

const MessagesPopup = popupOnDemand(async () => (await import('./MessagesPopup')).MessagesPopup);

/** What the operator tells everybody. */
export function SystemMessagesDialog() {
  const dispatch = useDispatch();
  return (
    <MessagesPopup
      isOpened={useSelector(selectSystemMessagesPopupOpened)}
      closeModal={() => {
        // Clearing the flag is what closes the popup; storing the time is not waited for.
        dispatch(toggleSystemMessagesPopup(false));
        void setNoticeMessagesPopupLastClosedAt();
      }}
    />
  );
}
