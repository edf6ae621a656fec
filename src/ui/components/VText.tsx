/*
 * Types the props of a text and gets its component from `placeholder`. The types let `bold` stand
 * beside `normalWeight`, and `color` beside `variant`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { PressHandler, TextAlignment, TextTransform } from '../base/props';
import { placeholder } from '../pending';

export interface VTextProps {
  /** In pixels, one of `TEXT_SIZES`. */
  size?: number;
  color?: AnyColor;
  bold?: boolean;
  normalWeight?: boolean;
  italic?: boolean;
  underline?: boolean;
  align?: TextAlignment;
  transform?: TextTransform;
  /** The most lines that are shown. */
  clampLines?: number;
  /** Another name for `color`. */
  variant?: 'gray-variant-1' | 'white';
  onClick?: PressHandler;
  /**
   * Native and web selection are two props, so one can be set without the other.
   */
  nativeSelectable?: boolean;
  webSelectable?: boolean;
  className?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
}

export const VText = placeholder<VTextProps>('components/VText');
