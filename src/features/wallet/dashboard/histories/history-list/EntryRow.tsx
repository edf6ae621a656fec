import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  name: ReactNode;
  /** Unix seconds. */
  time: number;
  /** A press opens its own page. */
  leadsOn?: boolean;
  /** Stands on the right. */
  children: ReactNode;
  testID?: string;
}

/** A change of a balance: what it was, and when. */
export const EntryRow = ({ name, time, leadsOn, children, testID }: Props) => (
  <View testID={testID} style={styles.row}>
    <View style={styles.words}>
      <VText bold>{name}</VText>
      <VText type="l5" color="text500" testID="time">
        {formatDateTime(time)}
      </VText>
    </View>
    {children}
    {leadsOn && <Icon name="chevron-right" size={16} color="text500" />}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 64,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  words: { flex: 1, gap: 2 },
});
