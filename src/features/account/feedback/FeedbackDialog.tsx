/*
 * Holds the chosen answer and the comment, and passes them to `FeedbackFormBody`, which has no
 * state. Sending goes through the store: the routine posts the feedback and reports back through a
 * callback, which the dialog turns into a promise. Success thanks the user and closes; failure
 * leaves the dialog open with a message, ready for another try.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { VText } from '@/ui/kit/VText';
import { OTHER_FEEDBACK_VALUE, submitFeedBack } from './actions';
import { FeedbackFormBody } from './FeedbackFormBody';

interface Props {
  feedBackType: string;
  isOpened: boolean;
  onClose: () => void;
}

/** Asks how a request to the support team went. What was typed stays until it has arrived. */
export function FeedbackDialog({ feedBackType, isOpened, onClose }: Props) {
  const dispatch = useDispatch();
  const [feedbackId, setFeedbackId] = useState<number>();
  const [feedbackContent, setFeedbackContent] = useState('');
  const [hasFailed, setFailed] = useState(false);
  // Compared with `undefined` because 0 is a real answer. Answer 5 may go without a comment, while
  // answer 0 with nothing but blanks still counts as missing.
  const isMissing = feedbackId === undefined || (feedbackId === OTHER_FEEDBACK_VALUE && feedbackContent.trim() === '');

  const send = async () => {
    if (feedbackId === undefined) return;
    // Settles when the routine calls `resolve`, which it does after success and after failure
    // alike. `watchFeedback` must be running, or this waits forever.
    const hasArrived = await new Promise<boolean>(resolve => {
      dispatch(submitFeedBack({ feedBackType, feedbackId, feedbackContent }, resolve));
    });
    // Also takes away the message of an earlier failed try.
    setFailed(!hasArrived);
    if (!hasArrived) return;
    noticeSuccess(translate('feedback_thanks'));
    onClose();
  };
  return (
    <ConfirmDialog
      testID="feedback-dialog"
      isOpened={isOpened}
      title={translate('feedback_title')}
      body={
        <FeedbackFormBody
          {...{ feedbackId, feedbackContent }}
          onSelect={setFeedbackId}
          onChangeContent={setFeedbackContent}
        />
      }
      extraInfo={hasFailed && <VText color="red500">{translate('feedback_not_sent')}</VText>}
      cancelText={translate('buttonCancel')}
      confirmText={translate('feedback_send')}
      disableConfirmButton={isMissing}
      onConfirm={send}
      onClose={onClose}
    />
  );
}
