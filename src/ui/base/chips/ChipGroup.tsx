import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useFieldProps } from '../field/useFieldProps';

interface ChipGroupProps {
  gap: number;
  /** So many equally wide chips in a row; without it each is as wide as its words. */
  numColumns?: number;
  justifyContent?: ViewStyle['justifyContent'];
  testID?: string;
  children: ReactNode[];
}

/** Choices side by side, of which one holds. */
export function ChipGroup({ gap, numColumns, justifyContent, testID, children }: ChipGroupProps) {
  const common = { ...useFieldProps(), testID, role: 'radiogroup' } as const;
  if (!numColumns)
    return (
      <View {...common} style={[styles.row, { gap, justifyContent }]}>
        {children.map((chip, at) => (
          <View key={at}>{chip}</View>
        ))}
      </View>
    );
  return (
    <View {...common} style={{ gap }}>
      {rowsOf(children, numColumns).map((row, at) => (
        <View key={at} style={{ flexDirection: 'row', gap }}>
          {row.map((chip, column) => (
            <View key={column} style={styles.cell}>
              {chip}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

/** The last row has empty places, so that its chips are as wide as the others. */
function rowsOf(chips: ReactNode[], columns: number) {
  const rows = Array.from({ length: Math.ceil(chips.length / columns) }, (_, row) => row * columns);
  return rows.map(start => Array.from({ length: columns }, (_, column) => chips[start + column]));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  cell: { flex: 1 },
});
