import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWeb } from '@/platform/target';
import { COLORS } from '@/ui/kit/config/colors';
import { VText } from '@/ui/kit/VText';

/** Facts below each other, with a line between two. */
export const Facts = ({ children }: { children: ReactNode }) => (
  <View style={styles.facts}>
    <View style={styles.list}>{children}</View>
  </View>
);

interface FactProps {
  label: string;
  /** Stands beside the label: an icon with an explanation. */
  help?: ReactNode;
  testID?: string;
  children: ReactNode;
}

/** What a fact is about on the left, the fact itself on the right. */
export const Fact = ({ label, help, testID, children }: FactProps) => (
  <View testID={testID} style={styles.fact}>
    <View style={styles.label}>
      <VText color="text500">{label}</VText>
      {help}
    </View>
    <View style={styles.value}>
      {typeof children === 'string' ? (
        <VText bold align="right" style={styles.words}>
          {children}
        </VText>
      ) : (
        children
      )}
    </View>
  </View>
);

const styles = StyleSheet.create({
  // In a browser what is hidden can still be scrolled to, and a button at the edge would do so when it is pressed.
  facts: { overflow: isWeb ? ('clip' as 'hidden') : 'hidden' },
  // Above the first fact there is no line.
  list: { marginTop: -1 },
  fact: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 44,
    paddingVertical: 8,
    borderTopWidth: 1,
    borderTopColor: COLORS.gray100,
  },
  label: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 0, maxWidth: '50%' },
  value: { flexShrink: 1, alignItems: 'flex-end' },
  // A long address without a blank breaks too, instead of running over the label.
  words: { maxWidth: '100%' },
});
