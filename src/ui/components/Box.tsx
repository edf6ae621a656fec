/*
 * Declares the props of `Box`, a container with settings for colour, border, shadow, padding and
 * flex layout, and creates it through `placeholder`. All props are optional. Colours must be names
 * from the palette, so a raw colour string is not part of the contract.
 */
import type { ReactNode } from 'react';
import type { DimensionValue, FlexStyle } from 'react-native';
import type { PaletteColor } from '../base/palette';
import type { BoxSize, PressHandler } from '../base/props';
import { placeholder } from '../pending';

export interface BoxProps {
  /** Background. */
  variant?: PaletteColor;
  /** Padding inside. */
  size?: BoxSize;
  borderColor?: PaletteColor;
  noBorder?: boolean;
  roundCorners?: boolean;
  borderRadius?: number;
  noHorizontalPadding?: boolean;
  noVerticalPadding?: boolean;
  noBottomPadding?: boolean;
  shadowColor?: PaletteColor;
  shadowSize?: 'md';
  shadowOpacity?: 'normal';
  hoverColor?: PaletteColor;
  onClick?: PressHandler;
  onPress?: PressHandler;
  /**
   * The layout props borrow React Native's own flex types, so they accept just the values a style
   * would.
   */
  flexDirection?: FlexStyle['flexDirection'];
  justifyContent?: FlexStyle['justifyContent'];
  alignItems?: FlexStyle['alignItems'];
  flexGrow?: number;
  maxWidth?: DimensionValue;
  fullHeight?: boolean;
  opacity?: number;
  testID?: string;
  children?: ReactNode;
}

export const Box = placeholder<BoxProps>('components/Box');
