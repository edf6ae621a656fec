import type { ReactNode } from 'react';
import type { AccessibilityRole, StyleProp, ViewStyle } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { placeholder } from '../pending';
import type { SpacingUnit } from './config/spacing';

export interface BoxProps {
  padding?: SpacingUnit;
  paddingHorizontal?: SpacingUnit;
  paddingVertical?: SpacingUnit;
  paddingTop?: SpacingUnit;
  paddingBottom?: SpacingUnit;
  paddingLeft?: SpacingUnit;
  paddingRight?: SpacingUnit;
  /** "transparent" and the empty text mean none. */
  backgroundColor?: AnyColor | '';
  borderColor?: AnyColor;
  borderWidth?: number;
  borderRadius?: SpacingUnit;
  hasShadow?: boolean;
  shadowProps?: { shadowColor?: AnyColor; shadowOffset?: { width: number; height: number }; shadowOpacity?: number };
  squareCorner?: boolean;
  squareTopLeftCorner?: boolean;
  squareTopRightCorner?: boolean;
  squareBottomLeftCorner?: boolean;
  squareBottomRightCorner?: boolean;
  /** As high as the parent. */
  fullHeight?: boolean;
  /** Shifts the box up, over what stands above it. */
  moveUp?: SpacingUnit;
  flex?: number;
  /** Drawn in the top right corner and clipped to it. */
  tag?: ReactNode;
  /** Older forms of `backgroundColor` and `padding`. */
  variant?: 'white' | 'transparent' | 'violet';
  size?: 'sm' | 'lg';
  onPress?: PressHandler;
  onClick?: PressHandler;
  /** The pointer handlers of `useHover`. */
  onHoverIn?: () => void;
  onHoverOut?: () => void;
  accessibilityRole?: AccessibilityRole;
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
  children?: ReactNode;
}

export const Box = placeholder<BoxProps>('kit/Box');
