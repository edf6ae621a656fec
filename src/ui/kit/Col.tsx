import { type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { GridContext } from '../base/GridRow';
import { spanStyle } from '../base/grid';

export interface ColProps {
  /** Columns out of 12, or an equal share of what is left. */
  xs?: number | true;
  testID?: string;
  children?: ReactNode;
}

export const Col = ({ xs = 12, testID, children }: ColProps) => (
  <View testID={testID} style={[spanStyle(xs), { paddingHorizontal: useContext(GridContext).gutter }]}>
    {children}
  </View>
);
