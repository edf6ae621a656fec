import type { ReactNode } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { PressHandler, TextTransform } from '../base/props';
import { placeholder } from '../pending';
import type { TypoVariant } from './config/typography';

export interface VTextProps {
  type?: TypoVariant;
  color?: AnyColor;
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  align?: 'left' | 'center' | 'right';
  transform?: TextTransform;
  /** The text, where it isn't given as children. */
  title?: ReactNode;
  numberOfLines?: number;
  selectable?: boolean;
  /** In pixels, instead of the variant's own size. */
  size?: number;
  style?: StyleProp<TextStyle>;
  onPress?: PressHandler;
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

export const VText = placeholder<VTextProps>('kit/VText');
