/*
 * Turns the size, colour and look of a text into React Native styles, and reads the lists of sizes
 * and colours off the tables that define them. Each part has its own function, and the last one
 * spreads their results into a single style. No two parts set the same key, so the order of
 * merging decides nothing.
 */
import type { TextStyle } from 'react-native';
import { type AnyColor, COLORS, colorValue, TEXT_ONLY_COLORS } from './palette';
import type { TextAlignment, TextTransform } from './props';

/** Text size to line height, in pixels. */
export const sizeMap: Record<number, number> = {
  10: 14,
  12: 16,
  13: 18,
  14: 20,
  15: 22,
  16: 24,
  18: 26,
  20: 28,
  24: 32,
  28: 36,
  32: 40,
  36: 44,
  40: 48,
  48: 56,
};

export const TEXT_SIZES = Object.keys(sizeMap).map(Number);
export const TEXT_COLORS = [...Object.keys(TEXT_ONLY_COLORS), ...COLORS];
export const TEXT_TRANSFORMS: TextTransform[] = ['uppercase', 'capitalize', 'lowercase'];
export const TEXT_ALIGNMENTS: TextAlignment[] = ['left', 'center', 'right', 'justify'];
export const TEXT_ELLIPSIZE_MODE = ['head', 'middle', 'tail', 'clip'] as const;

/**
 * A size outside the table gets 1.4 times itself, rounded: 22 gives 30.8, so a line height of 31.
 */
export const calculateTextSize = (size: number): TextStyle => ({
  fontSize: size,
  lineHeight: sizeMap[size] ?? Math.round(size * 1.4),
});

export const calculateTextColor = (name: AnyColor): TextStyle => ({ color: colorValue(name) });

interface TextLook {
  bold?: boolean;
  italic?: boolean;
  underline?: boolean;
  align?: TextAlignment;
  transform?: TextTransform;
}

/** Everything about a text but its size and colour. What is left out stays as the text around it has it. */
export function lookStyle({ bold, italic, underline, align, transform }: TextLook): TextStyle {
  // Only truthy values add a key, so `bold: false` can't undo the boldness of the text around it.
  const style: TextStyle = {};
  if (bold) style.fontWeight = '600';
  if (italic) style.fontStyle = 'italic';
  if (underline) style.textDecorationLine = 'underline';
  if (align) style.textAlign = align;
  if (transform) style.textTransform = transform;
  return style;
}

/**
 * A size of 0 counts as none, since spreading 0 or undefined adds nothing.
 */
export const calculateTextStyle = ({ size, color, ...look }: TextLook & { size?: number; color?: AnyColor }) => ({
  ...(size && calculateTextSize(size)),
  ...(color && calculateTextColor(color)),
  ...lookStyle(look),
});
