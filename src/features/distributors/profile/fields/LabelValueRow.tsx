import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { withColon } from '@/i18n';
import { VText } from '@/ui/kit/VText';

interface Props {
  label: string;
  /** A text, or several things that are spread over the half. */
  value: ReactNode;
  testID?: string;
}

/** What it is on the left half, how it stands on the right. */
export const LabelValueRow = ({ label, value, testID }: Props) => (
  <View testID={testID} style={styles.row}>
    <View style={styles.half}>
      <VText bold>{withColon(label)}</VText>
    </View>
    <View style={[styles.half, styles.value]}>
      {typeof value === 'string' || typeof value === 'number' ? <VText>{value}</VText> : value}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 48 },
  half: { flex: 1 },
  value: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
  },
});
