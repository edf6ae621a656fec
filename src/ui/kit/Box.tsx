/*
 * Builds one style object from short props and hands it to `Surface` with the props that are left.
 * Spacing and corner props are peeled off first, by `takePadding` and then `takeCorners`, so
 * neither group reaches `Surface`. Later writes win: square corners over the general radius, and
 * the caller's `style` over what is computed here.
 */
import type { ReactNode } from 'react';
import { type AccessibilityRole, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { AnyColor } from '../base/palette';
import type { PressHandler } from '../base/props';
import { Surface } from '../base/Surface';
import { useConfig, useConfigColors } from './config/ConfigProvider';
import { getHexColor } from './config/getHexColor';
import type { SpacingUnit } from './config/spacing';
import { pixels } from './config/spacing';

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

const OLD_PADDING = { sm: 8, lg: 24 };

/** A surface with rounded corners. It has no background, padding or border but those that it is given. */
export function Box({
  variant,
  size,
  backgroundColor = variant,
  borderColor,
  borderWidth = borderColor && 1,
  borderRadius,
  hasShadow,
  shadowProps,
  fullHeight,
  moveUp,
  flex,
  tag,
  onPress,
  onClick,
  style,
  children,
  ...rest
}: BoxProps) {
  const colors = useConfigColors();
  // Whatever the box config holds besides the radius counts as shadow style, so a key added there
  // lands on boxes with `hasShadow`.
  const { defaultBorderRadius, ...shadow } = useConfig('box');
  // A `borderRadius` of 0 also falls back to the config; `squareCorner` gives 0.
  const radius = borderRadius ? pixels(borderRadius) : defaultBorderRadius;
  const { padding, others } = takePadding(rest);
  const { corners, props } = takeCorners(others);
  const look: ViewStyle = { borderRadius: radius, ...padding, ...corners };
  // `lg` with `padding` keeps the given padding; `lg` with only `paddingTop` gets 24 on the other
  // three sides.
  if (size) look.padding ??= OLD_PADDING[size];
  if (backgroundColor) look.backgroundColor = getHexColor(colors, backgroundColor);
  // A colour alone gets width 1 from the default above, a width alone gets `gray200`, and width 0
  // draws no border even with a colour.
  if (borderWidth) Object.assign(look, { borderWidth, borderColor: getHexColor(colors, borderColor ?? 'gray200') });
  if (fullHeight) look.height = '100%';
  if (moveUp) look.marginTop = -pixels(moveUp);
  // Compared with undefined because 0 is a valid flex.
  if (flex !== undefined) look.flex = flex;
  // The order counts: config, then the caller's values, then the caller's colour again as hex,
  // because `shadowProps` has just written the raw name. Without a colour the last argument is
  // undefined, which `Object.assign` skips.
  if (hasShadow)
    Object.assign(
      look,
      shadow,
      shadowProps,
      shadowProps?.shadowColor && { shadowColor: getHexColor(colors, shadowProps.shadowColor) },
    );
  return (
    <Surface {...props} onPress={onPress ?? onClick} style={[look, style]}>
      {children}
      {tag && <View style={[styles.tag, { borderTopRightRadius: radius }]}>{tag}</View>}
    </Surface>
  );
}

type Rest = Partial<BoxProps>;

function takePadding({
  padding,
  paddingHorizontal,
  paddingVertical,
  paddingTop,
  paddingBottom,
  paddingLeft,
  paddingRight,
  ...others
}: Rest) {
  const sides = { padding, paddingHorizontal, paddingVertical, paddingTop, paddingBottom, paddingLeft, paddingRight };
  // Sides not given are dropped before `pixels` sees them; a side of 0 stays.
  const given = Object.entries(sides).filter(([, unit]) => unit !== undefined);
  return { padding: Object.fromEntries(given.map(([side, unit]) => [side, pixels(unit)])) as ViewStyle, others };
}

function takeCorners({
  squareCorner,
  squareTopLeftCorner,
  squareTopRightCorner,
  squareBottomLeftCorner,
  squareBottomRightCorner,
  ...props
}: Rest) {
  const corners: ViewStyle = {};
  // Replaces the general radius, while the lines below touch one corner each: with radius 12,
  // `squareTopLeftCorner` leaves 12 on the other three.
  if (squareCorner) corners.borderRadius = 0;
  if (squareTopLeftCorner) corners.borderTopLeftRadius = 0;
  if (squareTopRightCorner) corners.borderTopRightRadius = 0;
  if (squareBottomLeftCorner) corners.borderBottomLeftRadius = 0;
  if (squareBottomRightCorner) corners.borderBottomRightRadius = 0;
  return { corners, props };
}

const styles = StyleSheet.create({ tag: { position: 'absolute', top: 0, right: 0, overflow: 'hidden' } });
