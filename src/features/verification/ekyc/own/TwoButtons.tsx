/*
 * Wraps each child in a half with flex 1, so both get the same width whatever their titles. A null
 * child still takes up its share.
 */
import { Children, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Two ways on, side by side. */
export const TwoButtons = ({ children }: { children: ReactNode }) => (
  <View style={styles.row}>
    {Children.map(children, button => (
      <View style={styles.half}>{button}</View>
    ))}
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 12 }, half: { flex: 1 } });
