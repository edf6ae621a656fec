import { StyleSheet } from 'react-native';
import { isMobileApp } from '@/platform/target';

/** Coin, rate and loan-to-value stand below each other in every row; a large window leaves the most to the coin. */
const narrow = isMobileApp ? [4, 4, 3] : [5, 3, 3];
const wide = [8, 2, 2];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16 },
});
export const rowStyle = styles.row;
export const columnStyle = (column: 0 | 1 | 2, isWide: boolean) => ({
  flexGrow: (isWide ? wide : narrow)[column],
  flexBasis: 0,
  flexShrink: 1,
});
