/*
 * Lays four `DashedLine`s over the edges of a `Box` to stand in for a border. They are positioned
 * absolutely, so they take no room from the content, and they ignore touches, so what lies beneath
 * can still be pressed. They come after the children and are thus drawn over them.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AnyColor } from '../base/palette';
import { Box } from './Box';
import type { SpacingUnit } from './config/spacing';
import { DashedLine } from './DashedLine';

export interface DashedBoxProps {
  /**
   * `length` is that of one dash. With only `gap` set, the dashes become as long as the gaps.
   */
  lineProps?: { gap?: number; length?: number };
  borderWidth?: number;
  borderColor?: AnyColor;
  backgroundColor?: AnyColor;
  padding?: SpacingUnit;
  hasShadow?: boolean;
  squareTopLeftCorner?: boolean;
  squareTopRightCorner?: boolean;
  flex?: number;
  testID?: string;
  children?: ReactNode;
}

/** A box whose border is dashed. */
export function DashedBox({ lineProps, borderWidth = 1, borderColor = 'gray200', children, ...props }: DashedBoxProps) {
  // Shared by all four sides. Values left undefined fall back to the defaults of `DashedLine`.
  // Border width and colour are taken out of the props here, so `Box` receives neither.
  const line = { color: borderColor, thickness: borderWidth, dash: lineProps?.length, gap: lineProps?.gap };
  return (
    <Box {...props}>
      {children}
      <View pointerEvents="none" style={[styles.edge, styles.top]}>
        <DashedLine {...line} />
      </View>
      <View pointerEvents="none" style={[styles.edge, styles.bottom]}>
        <DashedLine {...line} />
      </View>
      <View pointerEvents="none" style={[styles.side, { left: 0 }]}>
        <DashedLine {...line} isHorizontal={false} />
      </View>
      <View pointerEvents="none" style={[styles.side, { right: 0 }]}>
        <DashedLine {...line} isHorizontal={false} />
      </View>
    </Box>
  );
}

const styles = StyleSheet.create({
  edge: { position: 'absolute', left: 0, right: 0 },
  top: { top: 0 },
  bottom: { bottom: 0 },
  side: { position: 'absolute', top: 0, bottom: 0 },
});
