import type { ReactNode } from 'react';
import { createContext } from 'react';
import type { FlexStyle } from 'react-native';
import { View } from 'react-native';
import type { SpacingUnit } from './config/spacing';
import { pixels } from './config/spacing';

export interface RowProps {
  horizontalGutter?: SpacingUnit;
  verticalGutter?: SpacingUnit;
  alignItems?: FlexStyle['alignItems'];
  testID?: string;
  children?: ReactNode;
}

/** Half of the space between two columns. */
export const GutterContext = createContext(0);

/** A row of 12 columns. */
export function Row({ horizontalGutter = '4x', verticalGutter = '0', alignItems, testID, children }: RowProps) {
  const half = pixels(horizontalGutter) / 2;
  return (
    <View
      testID={testID}
      style={{
        flexDirection: 'row',
        flexWrap: 'wrap',
        alignItems,
        marginHorizontal: -half,
        rowGap: pixels(verticalGutter),
      }}
    >
      <GutterContext value={half}>{children}</GutterContext>
    </View>
  );
}
