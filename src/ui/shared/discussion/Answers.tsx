/*
 * Indents its children behind a left border; nested in itself, each level moves 34 further in: 16
 * of margin, 2 of line, 16 of padding.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';

/** Answers stand behind a line, below what they answer. */
export const Answers = ({ children }: { children: ReactNode }) => <View style={styles.answers}>{children}</View>;

const styles = StyleSheet.create({
  answers: {
    gap: 16,
    marginTop: 8,
    marginLeft: 16,
    paddingLeft: 16,
    borderLeftWidth: 2,
    borderLeftColor: COLORS.gray200,
  },
});
