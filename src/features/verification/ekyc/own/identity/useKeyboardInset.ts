import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';

/** How much of the screen the phone's keyboard covers. A browser moves its page by itself. */
export function useKeyboardInset() {
  const [height, setHeight] = useState(0);
  useEffect(() => {
    const shown = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => setHeight(endCoordinates.height));
    const hidden = Keyboard.addListener('keyboardDidHide', () => setHeight(0));
    return () => {
      shown.remove();
      hidden.remove();
    };
  }, []);
  return height;
}
