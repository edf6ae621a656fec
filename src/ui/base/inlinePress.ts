import type { TextProps } from 'react-native';
import type { PressHandler } from './props';

/** Makes a piece of text a press target. */
export const inlinePress = (onPress: PressHandler, role: 'button' | 'link'): TextProps => ({ onPress, role });
