/*
 * Draws a grey, bordered box around its children, for saved values that are shown and not edited.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';

/** Holds what cannot be changed here. */
export const Known = ({ testID, children }: { testID: string; children: ReactNode }) => (
  <View testID={testID} style={styles.box}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  box: { padding: 12, borderWidth: 1, borderRadius: 4, borderColor: COLORS.gray200, backgroundColor: COLORS.gray50 },
});
