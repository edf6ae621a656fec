/*
 * Turns short text props into a style and hands it to the base text. Size, colour, weight and, on
 * the web, selectability fall back to the surrounding text context; italic, underline, alignment
 * and transform come from the props alone.
 */
import type { ReactNode } from 'react';
import { useContext } from 'react';
import type { StyleProp, TextStyle } from 'react-native';
import { isNativeApp } from '@/platform/target';
import { BaseText } from '../base/BaseText';
import type { AnyColor } from '../base/palette';
import type { PressHandler, TextAlignment, TextTransform } from '../base/props';
import { calculateTextStyle } from '../base/textStyle';
import { VTextContext } from '../base/VTextContext';

export interface PlainTextProps {
  /** In pixels, one of `TEXT_SIZES`. */
  size?: number;
  color?: AnyColor;
  bold?: boolean;
  /**
   * Set after the calculated style, so it also undoes a bold that comes from the context.
   */
  normalWeight?: boolean;
  italic?: boolean;
  underline?: boolean;
  align?: TextAlignment;
  transform?: TextTransform;
  /** The most lines that are shown. */
  clampLines?: number;
  /** Another name for `color`. */
  variant?: 'gray-variant-1' | 'white';
  onClick?: PressHandler;
  nativeSelectable?: boolean;
  webSelectable?: boolean;
  className?: string;
  /**
   * Comes last in the style array and so wins over all the other text props.
   */
  style?: StyleProp<TextStyle>;
  testID?: string;
  children?: ReactNode;
}

/** The component layer's text. A text inside a text keeps what it doesn't change. */
export function PlainText({
  size,
  variant,
  color = variant,
  bold,
  normalWeight,
  italic,
  underline,
  align,
  transform,
  clampLines,
  onClick,
  nativeSelectable,
  webSelectable,
  style,
  children,
  ...props
}: PlainTextProps) {
  const around = useContext(VTextContext);
  // In the native app only the prop counts; the context isn't asked there.
  const selectable = isNativeApp ? nativeSelectable : (webSelectable ?? around.webSelectable);
  // With no size given, a text that stands alone gets 14, while one inside another text gets
  // undefined and so sets no size of its own. Colour follows the same order and ends at 'base'.
  return (
    <BaseText
      {...props}
      numberOfLines={clampLines}
      selectable={selectable}
      onPress={onClick}
      style={[
        calculateTextStyle({
          size: size ?? around.size ?? (around.hasAncestor ? undefined : 14),
          color: color ?? around.color ?? (around.hasAncestor ? undefined : 'base'),
          bold: bold ?? around.bold,
          italic,
          underline,
          align,
          transform,
        }),
        normalWeight && { fontWeight: '400' },
        style,
      ]}
    >
      {children}
    </BaseText>
  );
}
