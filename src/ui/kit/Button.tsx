import type { ReactNode } from 'react';
import type { AccessibilityRole, StyleProp, ViewStyle } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';
import type { SpacingUnit } from './config/spacing';
import type { VTextProps } from './VText';

export interface ButtonProps {
  title?: ReactNode;
  onPress?: PressHandler;
  type?: 'primary' | 'light' | 'text';
  size?: 'large' | 'small' | 'extra-small' | 'ultra-small';
  titleProps?: Partial<VTextProps>;
  backgroundColor?: AnyColor;
  borderColor?: AnyColor;
  fullWidth?: boolean;
  disabled?: boolean;
  loading?: boolean;
  /** Stands before the title. */
  left?: ReactNode;
  /** Stands after the title. */
  right?: ReactNode;
  shape?: 'circle' | 'round';
  paddingHorizontal?: SpacingUnit;
  style?: StyleProp<ViewStyle>;
  accessibilityRole?: AccessibilityRole;
  /** For buttons that show only an icon. */
  accessibilityLabel?: string;
  /** Older forms, of which `block` is `fullWidth` and `variant` the `type`. */
  variant?: string;
  block?: boolean;
  align?: 'left' | 'center' | 'right';
  wider?: boolean;
  testID?: string;
}

export const Button = placeholder<ButtonProps>('kit/Button');
