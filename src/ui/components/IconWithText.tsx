/*
 * Declares the props of an icon with content beside it and creates the component through
 * `placeholder`.
 */
import type { ReactNode } from 'react';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';
import type { IconProps } from './Icon';

export interface IconWithTextProps {
  icon: string;
  /**
   * Partial, so that it can adjust the icon without repeating the `icon` that `IconProps`
   * requires.
   */
  iconProps?: Partial<IconProps>;
  /** Text first, icon after. */
  reverse?: boolean;
  spacing?: 'none' | 'xs' | 'sm' | 'md' | 'lg';
  onClick?: PressHandler;
  isImage?: boolean;
  imagePath?: string;
  /** Drawn in the accent colour. */
  isHightLight?: boolean;
  size?: number;
  testID?: string;
  children?: ReactNode;
}

export const IconWithText = placeholder<IconWithTextProps>('components/IconWithText');
