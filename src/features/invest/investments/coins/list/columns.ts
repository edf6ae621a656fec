import { StyleSheet } from 'react-native';
import { COLORS } from '@/ui/kit/config/colors';
import { ROW_HEIGHT } from './rows';

interface TableFlex {
  coinName: number;
  coinPrice: number;
  oneDayChange?: number;
  oneDayVolume?: number;
  last_7D?: number;
  action: number;
}

/** How the columns share a row. On small screens the price takes the day's change in, and the rest has no room. */
export const getTableFlex = (isLargeScreen: boolean): TableFlex =>
  isLargeScreen
    ? { coinName: 1.5, coinPrice: 1, oneDayChange: 1.4, oneDayVolume: 1.3, last_7D: 0.8, action: 1 }
    : { coinName: 1.3, coinPrice: 0.9, action: 1 };

export const columns = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 12,
    backgroundColor: COLORS.white,
    borderBottomWidth: 1,
    borderBottomColor: COLORS.gray100,
  },
  head: { height: 44, borderTopLeftRadius: 4, borderTopRightRadius: 4 },
  coin: { height: ROW_HEIGHT },
  touched: { backgroundColor: COLORS.violet40 },
  atEnd: { alignItems: 'flex-end' },
  // What is as wide as its words stands at the end of a row, not of a column.
  lozenge: { flexDirection: 'row', justifyContent: 'flex-end' },
});
