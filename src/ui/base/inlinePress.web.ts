import type { KeyboardEvent } from 'react';
import type { GestureResponderEvent, TextProps } from 'react-native';
import type { PressHandler } from './props';

/** Makes a piece of text a press target, also for the keyboard, which the toolkit leaves out for texts. */
export function inlinePress(onPress: PressHandler, role: 'button' | 'link'): TextProps {
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.key !== 'Enter' && !(role === 'button' && event.key === ' ')) return;
    event.preventDefault();
    event.stopPropagation();
    onPress(event as unknown as GestureResponderEvent);
  };
  return { onPress, role, tabIndex: 0, onKeyDown } as TextProps;
}
