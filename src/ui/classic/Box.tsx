/*
 * Turns a set of layout and colour props into one style for a `Surface`, with the children wrapped
 * as text. Props that are not destructured by name are spread last into that style.
 */
import type { ReactNode } from 'react';
import type { DimensionValue, FlexStyle, ViewStyle } from 'react-native';
import { colorValue, type PaletteColor } from '../base/palette';
import type { BoxSize, PressHandler } from '../base/props';
import { Surface } from '../base/Surface';
import { BOX_SHADOW } from '../kit/config/defaults';
import { VTextWrapper } from './VTextWrapper';

export interface BoxProps {
  /** Background. */
  variant?: PaletteColor;
  /** Padding inside. */
  size?: BoxSize;
  borderColor?: PaletteColor;
  noBorder?: boolean;
  roundCorners?: boolean;
  /**
   * Wins over `roundCorners`, which only picks the default of 4 or 0.
   */
  borderRadius?: number;
  noHorizontalPadding?: boolean;
  noVerticalPadding?: boolean;
  /**
   * Drops the bottom alone: size 'lg' keeps 24 at the top and sides.
   */
  noBottomPadding?: boolean;
  shadowColor?: PaletteColor;
  /**
   * Works as a switch: any one of the three shadow props brings in the whole `BOX_SHADOW`.
   */
  shadowSize?: 'md';
  shadowOpacity?: 'normal';
  hoverColor?: PaletteColor;
  onClick?: PressHandler;
  /**
   * Falls back to `onClick`; if both are given, only this one is called.
   */
  onPress?: PressHandler;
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

/**
 * Padding in layout units, applied to each side unless a `no…Padding` prop sets it to 0.
 */
export const BOX_SIZES: Record<BoxSize, number> = {
  none: 0,
  sm: 8,
  sm1: 10,
  ms: 12,
  md: 16,
  md2: 18,
  md3: 20,
  lg: 24,
  xl: 32,
  xxl: 48,
};

/** A panel with a thin border. */
export function Box({
  variant = 'white',
  size = 'md',
  borderColor = 'gray200',
  noBorder,
  roundCorners = true,
  borderRadius = roundCorners ? 4 : 0,
  noHorizontalPadding,
  noVerticalPadding,
  noBottomPadding,
  shadowColor,
  shadowSize,
  shadowOpacity,
  hoverColor,
  onClick,
  onPress = onClick,
  fullHeight,
  children,
  testID,
  ...layout
}: BoxProps) {
  const padding = BOX_SIZES[size];
  const look: ViewStyle = {
    backgroundColor: colorValue(variant),
    borderWidth: noBorder ? 0 : 1,
    borderColor: colorValue(borderColor),
    borderRadius,
    paddingHorizontal: noHorizontalPadding ? 0 : padding,
    paddingTop: noVerticalPadding ? 0 : padding,
    paddingBottom: noVerticalPadding || noBottomPadding ? 0 : padding,
    height: fullHeight ? '100%' : undefined,
    ...layout,
  };
  // Must come after `look` is built, since it writes over it. `shadowColor` is assigned last to
  // replace the default colour; when it is missing, `Object.assign` skips the undefined.
  if (shadowColor || shadowSize || shadowOpacity)
    Object.assign(look, BOX_SHADOW, shadowColor && { shadowColor: colorValue(shadowColor) });
  return (
    <Surface testID={testID} onPress={onPress} hoverColor={hoverColor && colorValue(hoverColor)} style={look}>
      <VTextWrapper>{children}</VTextWrapper>
    </Surface>
  );
}
