/*
 * Shows the support form, or the confirmation once a request has arrived. The form's state lives
 * in OwnDialog above the switch between the two, so it outlives both views; whether the request
 * arrived is read from the store. The outer component only sets the key: when the user id goes
 * from 3 to 5, React drops the old OwnDialog with its typed text and mounts a fresh one.
 */
import { useDispatch, useSelector } from 'react-redux';
import { useCurrentUser } from '@/core/session';
import { translate } from '@/i18n';
import { TitleBar } from '@/ui/base/modal/TitleBar';
import { VModal } from '@/ui/classic/VModal';
import { closeMessage } from './actions';
import { ChatRequestForm } from './ChatRequestForm';
import { RequestArrived } from './RequestArrived';
import { chatRequest } from './slice';
import { useChatRequest } from './useChatRequest';

interface Props {
  isOpened: boolean;
  closeModal(): void;
}

/** Begins anew for somebody else: what the last one typed is theirs. */
export const ChatRequestDialog = (props: Props) => <OwnDialog key={useCurrentUser()?.id} {...props} />;

/** What was typed stays here while the dialog is closed. */
function OwnDialog({ isOpened, closeModal }: Props) {
  const dispatch = useDispatch();
  const form = useChatRequest();
  // No message at all also counts as not arrived, so the form is what shows first.
  const hasArrived = useSelector(chatRequest.select).message?.type === 'success';
  // Empties the content and keeps the other fields, so they need not be typed again. Closing the
  // message then brings the form back, since a success message in the store is what hides it.
  const writeAnother = () => {
    form.resetForm({ values: { ...form.values, content: '' } });
    dispatch(closeMessage());
  };
  return (
    <VModal open={isOpened} onClose={closeModal} size="md" testID="chat-request">
      <TitleBar title={translate('contact_support_title')} onClose={closeModal} />
      {hasArrived ? <RequestArrived onClose={closeModal} onAnother={writeAnother} /> : <ChatRequestForm form={form} />}
    </VModal>
  );
}
