/*
 * Holds the typed text and hands it, trimmed, to the saga in a `reportPostComment` action. The
 * saga answers through the callback, which settles the promise that `send` returns to the confirm
 * dialog. Success clears the field and closes the dialog; failure leaves both as they are, while
 * the saga shows the error as a toast.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Callback } from '@/core/http';
import { noticeSuccess } from '@/core/toast';
import { translate, withColon } from '@/i18n';
import { ConfirmDialog } from '@/ui/classic/ConfirmDialog';
import { TextareaInput } from '@/ui/classic/TextareaInput';
import { reportPostComment } from '../actions';

interface Props {
  isOpened: boolean;
  closeModal(): void;
  commentId: number;
}

/** Asks what is wrong with a comment. */
export function ReportCommentDialog({ isOpened, closeModal, commentId }: Props) {
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  // A text of spaces alone trims to nothing, which disables the button and makes `send` return
  // before it dispatches.
  const reason = text.trim();
  const send = () =>
    reason &&
    new Promise<void>(resolve => {
      const callback: Callback<true> = (...[isDone]) => {
        // Comes before the check so that a failed report ends the wait too; the promise never
        // rejects.
        resolve();
        if (!isDone) return; // what was typed can be sent again
        setText('');
        closeModal();
        noticeSuccess(translate('comment_reported'));
      };
      dispatch(reportPostComment({ id: commentId, reason, callback }));
    });
  return (
    <ConfirmDialog
      isOpened={isOpened}
      modalSize="md"
      title={translate('report_post_comment_title')}
      body={
        <TextareaInput
          name="reason"
          rows={3}
          label={withColon(translate('more_details'))}
          value={text}
          onChange={({ nativeEvent }) => setText(nativeEvent.text)}
        />
      }
      disableConfirmButton={!reason}
      confirmText={translate('report')}
      cancelText={translate('button_cancel')}
      onConfirm={send}
      onClose={closeModal}
    />
  );
}
