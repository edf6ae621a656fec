/*
 * Puts a text in a coloured `Box` with a `Triangle` on one side of it. The position names the side
 * of the box where the pointer stands, and both take the same background from the `tooltip`
 * section, so they look like one shape.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TrianglePosition } from '../base/props';
import { VTextWrapper } from '../classic/VTextWrapper';
import { Box } from './Box';
import { useConfig } from './config/ConfigProvider';
import { Triangle } from './Triangle';

export interface TooltipProps {
  trianglePosition?: TrianglePosition;
  /**
   * Left out, the pointer centres itself; any number, 0 included, places it from the left instead.
   */
  triangleMarginLeft?: number;
  testID?: string;
  children?: ReactNode;
}

/** A short explanation with a pointer to what it explains. */
export function Tooltip({ trianglePosition = 'top', triangleMarginLeft, testID, children }: TooltipProps) {
  const { backgroundColor, color } = useConfig('tooltip');
  const pointer = <Triangle color={backgroundColor} position={trianglePosition} marginLeft={triangleMarginLeft} />;
  const isBeside = trianglePosition === 'left' || trianglePosition === 'right';
  // Order in the tree decides the side: `right` gives a row of box, then pointer; `top` gives a
  // column of pointer, then box.
  const isAfter = trianglePosition === 'bottom' || trianglePosition === 'right';
  return (
    <View testID={testID} style={isBeside && styles.beside}>
      {!isAfter && pointer}
      <Box backgroundColor={backgroundColor} paddingHorizontal="3x" paddingVertical="2x">
        <VTextWrapper size={13} color={color}>
          {children}
        </VTextWrapper>
      </Box>
      {isAfter && pointer}
    </View>
  );
}

const styles = StyleSheet.create({ beside: { flexDirection: 'row', alignItems: 'center' } });
