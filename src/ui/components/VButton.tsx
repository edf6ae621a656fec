/*
 * Types a button and gets its component from `placeholder`. The props are all optional, so the
 * compiler accepts a button without content, handler or label.
 */
import type { ReactNode } from 'react';
import type { FlexStyle } from 'react-native';
import type { Alignment } from '../base/palette';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface VButtonProps {
  size?: 'xs' | 'md' | 'lg' | 'xl';
  /**
   * An open string, unlike `size`: the compiler takes whatever name is given.
   */
  variant?: string;
  outline?: boolean;
  bold?: boolean;
  wider?: boolean;
  block?: boolean;
  fullWidth?: boolean;
  align?: Alignment;
  alignItems?: FlexStyle['alignItems'];
  icon?: ReactNode;
  iconRight?: boolean;
  disabled?: boolean;
  loading?: boolean;
  borderRadius?: number;
  onClick?: PressHandler;
  /** For buttons that show only an icon. */
  accessibilityLabel?: string;
  testID?: string;
  children?: ReactNode;
}

export const VButton = placeholder<VButtonProps>('components/VButton');
