/*
 * Keeps the draft of one comment in local state and passes it to the store as an action that
 * carries a callback. The text and the sending flag steer both the field and the button, so the
 * form stays locked from the press until that callback runs.
 */
import { useState } from 'react';
import { useDispatch } from 'react-redux';
import type { Callback } from '@/core/http';
import { translate } from '@/i18n';
import { TextareaInput } from '@/ui/atoms/TextareaInput';
import { VerticalLayout } from '@/ui/components/VerticalLayout';
import { Button } from '@/ui/kit/Button';
import { createPostComment } from './actions';
import type { NewComment } from './records';

interface Props {
  label: string;
  /** What the comment is about. */
  target: Omit<NewComment, 'content'>;
}

/** Keeps what was typed until the comment has arrived. */
export function CommentForm({ label, target }: Props) {
  const dispatch = useDispatch();
  const [text, setText] = useState('');
  const [isSending, setSending] = useState(false);
  // Trimmed only for the check and for sending, while the field keeps the raw text: " hi " goes
  // out as "hi", and three blanks count as nothing.
  const content = text.trim();
  const send = () => {
    // Guards against a second press before the locked form has been drawn.
    if (!content || isSending) return;
    setSending(true);
    // Only the first argument matters here. When it is false the form unlocks with the text still
    // in it, ready for another try.
    const callback: Callback<unknown> = (...[isDone]) => {
      setSending(false);
      if (isDone) setText('');
    };
    dispatch(createPostComment({ content, ...target, callback }));
  };
  return (
    <VerticalLayout itemSpacing="sm">
      <TextareaInput
        label={label}
        value={text}
        disabled={isSending}
        onChange={({ nativeEvent }) => setText(nativeEvent.text)}
      />
      <Button
        size="small"
        align="right"
        title={translate('comment_send')}
        disabled={!content}
        loading={isSending}
        onPress={send}
      />
    </VerticalLayout>
  );
}
