/*
 * Lays out one removable entry: the caller's content on one side, the remove button on the other.
 * The row holds no state, as asking for confirmation is left to the button.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { RemoveButton } from './RemoveButton';

interface Props {
  testID: string;
  removeTestID: string;
  removeTitle?: string;
  onRemove: () => void;
  children: ReactNode;
}

export const RemovableRow = ({ testID, removeTestID, removeTitle, onRemove, children }: Props) => (
  <View testID={testID} style={styles.row}>
    <View style={styles.name}>{children}</View>
    <RemoveButton testID={removeTestID} title={removeTitle} onRemove={onRemove} />
  </View>
);

/**
 * If both don't fit, the button wraps below the content; flexShrink lets long content narrow
 * rather than run out of the row. alignContent matters only because the row may wrap.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 64,
  },
  name: { flexShrink: 1 },
});
