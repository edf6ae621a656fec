/*
 * Declares the props of a coin icon with content beside it and creates the component through
 * `placeholder`.
 */
import type { ReactNode } from 'react';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';
import type { IconProps } from './Icon';

export interface CoinIconWithTextProps {
  /** Coin code. */
  icon: string;
  /**
   * Partial, because `icon` is required in `IconProps` but is already given above.
   */
  iconProps?: Partial<IconProps>;
  spacing?: 'none' | 'xs' | 'sm' | 'md' | 'lg';
  size?: number;
  reverse?: boolean;
  onClick?: PressHandler;
  testID?: string;
  children?: ReactNode;
}

export const CoinIconWithText = placeholder<CoinIconWithTextProps>('components/CoinIconWithText');
