import { useState } from 'react';
import type { Callback } from '@/core/http';

export type SendText = (content: string, callback: Callback<unknown>) => void;

/** A text that stays in its field until it has arrived. Blanks alone are never sent. */
export function useTextToSend(send: SendText) {
  const [text, setText] = useState('');
  const [isSending, setSending] = useState(false);
  const content = text.trim();
  const submit = () => {
    if (!content || isSending) return;
    setSending(true);
    send(content, (...[isDone]) => {
      setSending(false);
      if (isDone) setText('');
    });
  };
  return { text, setText, content, isSending, submit };
}
