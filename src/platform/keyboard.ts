import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { isIos } from './target';

const [SHOWN, HIDDEN] = isIos
  ? (['keyboardWillShow', 'keyboardWillHide'] as const)
  : (['keyboardDidShow', 'keyboardDidHide'] as const); // Android says nothing before

/** Whether the phone's keyboard covers the lower part of the screen. */
export function useIsTyping(): boolean {
  const [isTyping, setTyping] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    const shown = Keyboard.addListener(SHOWN, () => setTyping(true));
    const hidden = Keyboard.addListener(HIDDEN, () => setTyping(false));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return isTyping;
}
