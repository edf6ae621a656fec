import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Text to be read: no wider than eyes can follow, on the left edge of its page. */
export const Reading = ({ testID, children }: { testID?: string; children: ReactNode }) => (
  <View testID={testID} style={styles.column}>
    {children}
  </View>
);

const styles = StyleSheet.create({ column: { width: '100%', maxWidth: 720, gap: 16 } });
