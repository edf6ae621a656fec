import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDateTime } from '@/core/dates';
import { Icon } from '@/ui/kit/Icon';
import { VText } from '@/ui/kit/VText';

interface Props {
  name: ReactNode;
  /** Says more about it, where the name alone could be taken for something else. */
  note?: string;
  /** Unix seconds. */
  time: number;
  /** A press opens its own page. */
  leadsOn?: boolean;
  /** Stands on the right. */
  children: ReactNode;
  testID?: string;
}

/** A change of a balance: what it was, and when. */
export const EntryRow = ({ name, note, time, leadsOn, children, testID }: Props) => (
  <View testID={testID} style={styles.row}>
    <View style={styles.facts}>
      <View style={styles.words}>
        <VText bold>{name}</VText>
        {note && <VText type="l4">{note}</VText>}
        <VText type="l5" color="text500" testID="time">
          {formatDateTime(time)}
        </VText>
      </View>
      <View style={styles.amount}>{children}</View>
    </View>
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
  // A large amount goes below its words instead of squeezing them.
  facts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  words: { flexGrow: 1, flexShrink: 1, flexBasis: 120, gap: 2 },
  amount: { marginLeft: 'auto', maxWidth: '100%' },
});
