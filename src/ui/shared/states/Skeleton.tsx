import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n/translate';
import { Pulse } from '../../base/Pulse';
import { COLORS } from '../../kit/config/colors';

export interface SkeletonProps {
  /** As many as will probably come. */
  rows?: number;
  /** Of a row, in pixels, so that nothing jumps when the data arrives. */
  rowHeight?: number;
}

/** Holds the place of a list that is on its way. */
export const Skeleton = ({ rows = 4, rowHeight = 72 }: SkeletonProps) => (
  <Pulse role="progressbar" aria-label={translate('ui_loading')} style={styles.list}>
    {Array.from({ length: rows }, (_, index) => (
      <View key={index} style={[styles.row, { height: rowHeight }]}>
        <View style={styles.words}>
          <View style={[styles.bar, styles.title]} />
          <View style={[styles.bar, styles.note]} />
        </View>
        <View style={[styles.bar, styles.amount]} />
      </View>
    ))}
  </Pulse>
);

const styles = StyleSheet.create({
  list: { backgroundColor: COLORS.white, borderRadius: 4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 16, paddingHorizontal: 16 },
  words: { flex: 1, gap: 8 },
  bar: { height: 12, borderRadius: 6, backgroundColor: COLORS.gray100 },
  title: { width: '50%' },
  note: { width: '75%', height: 8 },
  amount: { width: 72 },
});
