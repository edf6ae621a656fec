/*
 * Wraps its children in a View taken out of the normal layout. Everything except `testID` and
 * `children` is gathered into `place` and spread into the style, so a new prop lands there too
 * unless it is destructured first.
 */
import type { ReactNode } from 'react';
import { type DimensionValue, View } from 'react-native';

export interface AbsoluteProps {
  top?: DimensionValue;
  right?: DimensionValue;
  bottom?: DimensionValue;
  left?: DimensionValue;
  zIndex?: number;
  marginTop?: number;
  marginRight?: number;
  marginBottom?: number;
  marginLeft?: number;
  testID?: string;
  children?: ReactNode;
}

/** A layer at a fixed place in its parent. */
export const Absolute = ({ testID, children, ...place }: AbsoluteProps) => (
  <View testID={testID} style={{ position: 'absolute', ...place }}>
    {children}
  </View>
);
