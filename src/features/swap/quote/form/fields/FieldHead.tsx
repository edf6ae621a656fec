import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { withColon } from '@/i18n';
import { VText } from '@/ui/kit/VText';

interface Props {
  label: string;
  /** Explains the amount, right behind its name. */
  help?: ReactNode;
  /** Stands at the end of the line. */
  children?: ReactNode;
}

/** What an amount is, and beside it what one has to know of it. */
export const FieldHead = ({ label, help, children }: Props) => (
  <View style={styles.line}>
    <View style={styles.name}>
      <VText>{withColon(label)}</VText>
      {help}
    </View>
    {typeof children === 'string' ? (
      <VText type="l4" color="text500" align="right" style={styles.note}>
        {children}
      </VText>
    ) : (
      children
    )}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 12, marginBottom: 6 },
  name: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  note: { flexShrink: 1 },
});
