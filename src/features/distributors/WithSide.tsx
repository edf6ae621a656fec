import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLgScreen } from '@/ui/kit/config/screens';

/** What the page is about, and beside it, on a narrow screen below it, what belongs to it. */
export function WithSide({ side, children }: { side: ReactNode; children: ReactNode }) {
  const isWide = useLgScreen();
  return (
    <View style={isWide ? styles.columns : styles.column}>
      <View style={[styles.column, isWide && styles.main]}>{children}</View>
      {side && <View style={[styles.column, isWide && styles.side]}>{side}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  columns: { flexDirection: 'row', alignItems: 'flex-start', gap: 24 },
  column: { gap: 16 },
  main: { flex: 2 },
  side: { flex: 1 },
});
