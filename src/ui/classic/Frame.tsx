/*
 * Fills the width on offer up to `maxWidth` and cuts off what is taller than `maxHeight`.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';

export interface FrameProps {
  maxWidth?: DimensionValue;
  maxHeight?: number;
  children?: ReactNode;
}

/** Keeps its content within a size. */
export const Frame = ({ maxWidth, maxHeight, children }: FrameProps) => (
  <View style={{ maxWidth, maxHeight, width: '100%', overflow: 'hidden' }}>{children}</View>
);
