import { createContext, type ReactNode } from 'react';
import { type FlexStyle, View } from 'react-native';

/** What a row tells its columns: half of the space between two, and whether each takes the whole width. */
export const GridContext = createContext({ gutter: 0, isStacked: false });

interface GridRowProps extends Pick<FlexStyle, 'alignItems' | 'justifyContent' | 'alignContent'> {
  gutter: number;
  /** Between the lines, where the columns need several. */
  rowGap: number;
  isStacked?: boolean;
  testID?: string;
  children?: ReactNode;
}

/** A row of 12 columns. */
export const GridRow = ({ gutter, isStacked = false, testID, children, ...layout }: GridRowProps) => (
  <View testID={testID} style={{ flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -gutter, ...layout }}>
    <GridContext value={{ gutter, isStacked }}>{children}</GridContext>
  </View>
);
