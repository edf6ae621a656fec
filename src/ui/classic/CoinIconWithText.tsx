/*
 * Sets up `IconWithText` for coin pictures: the image folder is fixed here, the rest can be passed
 * through.
 */
import type { ReactNode } from 'react';
import type { PressHandler } from '../base/props';
import type { IconProps } from './Icon';
import { IconWithText } from './IconWithText';

export interface CoinIconWithTextProps {
  /** Coin code. */
  icon: string;
  /**
   * Spread after `size`, so a size in here wins over the prop.
   */
  iconProps?: Partial<IconProps>;
  spacing?: 'none' | 'xs' | 'sm' | 'md' | 'lg';
  size?: number;
  reverse?: boolean;
  onClick?: PressHandler;
  /**
   * Replaces the default, which is `icon-BTC` for the code BTC.
   */
  testID?: string;
  children?: ReactNode;
}

/** A coin's logo, and its name or amount. */
export const CoinIconWithText = ({ icon, size = 24, iconProps, ...props }: CoinIconWithTextProps) => (
  <IconWithText
    testID={`icon-${icon}`}
    {...props}
    icon={icon}
    iconProps={{ size, ...iconProps }}
    isImage
    imagePath="/coins/"
  />
);
