import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';

/** Of a row of the home page's list, in pixels. */
export const ROW_HEIGHT = 56;

/** The columns of the home page's list, for its head and its rows. */
export const columns = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  /** On the narrowest screens the change stands below the price, and no code breaks. */
  wraps: { flexWrap: 'wrap', alignContent: 'center' },
  line: { minHeight: ROW_HEIGHT, borderTopWidth: 1, borderTopColor: COLORS.gray100 },
  coin: { flex: 5, minWidth: 0 },
  wholeCode: { minWidth: 80 },
  price: { flex: 4, minWidth: 112, alignItems: 'flex-end' },
  /** Prices of a picker are larger. */
  largePrice: { minWidth: 130 },
  change: { flex: 3, minWidth: 84, flexDirection: 'row', justifyContent: 'flex-end' },
  volume: { flex: 5, alignItems: 'flex-end' },
});
