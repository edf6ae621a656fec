import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { VText } from '@/ui/kit/VText';

interface Props {
  name: ReactNode;
  /** Says more about it, in one line. */
  note?: string;
  time: string;
  /** Stands on the right. */
  children: ReactNode;
  testID?: string;
}

/** What an entry of the history was, and when. */
export const EntryRow = ({ name, note, time, children, testID }: Props) => (
  <View testID={testID} style={styles.row}>
    <View style={styles.words}>
      <VText bold>{name}</VText>
      {note && (
        <VText type="l4" color="text600" numberOfLines={1}>
          {note}
        </VText>
      )}
      <VText type="l5" color="text500" testID="time">
        {time}
      </VText>
    </View>
    <View style={styles.side}>{children}</View>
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
  words: { flex: 7, gap: 2 },
  side: { flex: 5, alignItems: 'flex-end', gap: 4 },
});
