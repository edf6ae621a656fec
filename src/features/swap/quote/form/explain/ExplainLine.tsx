/*
 * Lays out a label and its value at the two ends of a row. Plain strings get the standard text
 * style; anything else is drawn as given, so a number should be formatted into a string first.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';

interface Props {
  label: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** One thing that is to be known of a quote. */
export const ExplainLine = ({ label, testID, children }: Props) => (
  <View testID={testID} style={styles.line}>
    {typeof label === 'string' ? <VText color="text500">{label}</VText> : label}
    {typeof children === 'string' ? (
      <VText bold align="right" style={styles.value}>
        {children}
      </VText>
    ) : (
      children
    )}
  </View>
);

/**
 * The value may shrink, so long text wraps inside the row.
 */
const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, minHeight: 28 },
  value: { flexShrink: 1 },
});
