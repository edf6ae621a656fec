import type { ReactNode } from 'react';
import { useContext } from 'react';
import { View } from 'react-native';
import { spanStyle } from '../base/grid';
import { GutterContext } from './Row';

export interface ColProps {
  /** Columns out of 12, or an equal share of what is left. */
  xs?: number | true;
  testID?: string;
  children?: ReactNode;
}

export const Col = ({ xs = 12, testID, children }: ColProps) => (
  <View testID={testID} style={[spanStyle(xs), { paddingHorizontal: useContext(GutterContext) }]}>
    {children}
  </View>
);
