/*
 * Lays out buttons in rows, while the caller decides through two callbacks which buttons there are
 * and how each looks. Button names serve as React keys, so a name may occur only once in a row.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface ActionButtonProps<Button extends string> {
  arrangeActionButtons(): Button[][];
  renderButton(button: Button): ReactNode;
}

/** Buttons in rows, each as wide as the others of its row. */
export function ActionButton<Button extends string>({ arrangeActionButtons, renderButton }: ActionButtonProps<Button>) {
  const rows = arrangeActionButtons();
  // Without rows nothing is rendered, not even an empty frame.
  if (rows.length === 0) return null;
  return (
    <View style={styles.rows}>
      {rows.map(row => (
        <View key={row.join()} style={styles.row}>
          {row.map(button => (
            <View key={button} style={styles.button}>
              {renderButton(button)}
            </View>
          ))}
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  rows: { gap: 12 },
  row: { flexDirection: 'row', gap: 12 },
  button: { flex: 1 },
});
