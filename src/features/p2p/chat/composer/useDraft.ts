import { useState } from 'react';
import { hasContact } from './findContact';

/** Of a message, in characters. */
export const LONGEST = 2000;

/**
 * The next message, and what its writer has to look at before it can go. `amongFriends` people may tell each other where
 * else they can be reached.
 */
export function useDraft(submit: (text: string) => void, amongFriends = false) {
  const [text, setText] = useState('');
  const [isNoContact, setNoContact] = useState(false);
  const seemsContact = !amongFriends && hasContact(text);
  const length = text.trim().length;
  const isHeld = (seemsContact && !isNoContact) || length > LONGEST;
  return {
    text,
    setText,
    length,
    /** The text seems to lead out of this chat, … */
    seemsContact,
    /** … and its writer says that it does not. */
    isNoContact,
    setNoContact,
    isHeld,
    send() {
      if (length === 0 || isHeld) return;
      submit(text.trim());
      setText('');
      setNoContact(false);
    },
  };
}

export type Draft = ReturnType<typeof useDraft>;
