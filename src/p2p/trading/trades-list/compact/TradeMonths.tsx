/*
 * Shows trades under a heading for each month, grouped by groupByMonth in the order in which they
 * arrive. The exported component is the one wrapped in withLoading.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import type { TradeWithRole } from '../../../trade-room/records';
import { groupByMonth } from './groupByMonth';
import { MemoTradeItem } from './TradeItem';

interface TradeMonthsProps extends LoadedList {
  tradeItems?: TradeWithRole[] | null;
}

/** Trades by the month in which they began. */
function TradeMonths({ tradeItems, error }: TradeMonthsProps) {
  const months = useMemo(() => groupByMonth(tradeItems ?? []), [tradeItems]);
  // A missing list and an empty one both give no months. After an error nothing is drawn, as "not
  // found" would be a false answer.
  if (months.length === 0) return error ? null : <EmptyBox title={translate('tradesNotFound')} />;
  // Month titles can serve as keys because they come from a Map, so none occurs twice.
  return (
    <View style={styles.months}>
      {months.map(([month, trades]) => (
        <View key={month} testID="trade-list" style={styles.trades}>
          <VText heading={2} type="l3" bold style={styles.month}>
            {month}
          </VText>
          {trades.map(one => (
            <MemoTradeItem key={one.trade.id} tradeWithRole={one} />
          ))}
        </View>
      ))}
    </View>
  );
}

export const TradeListWithLoading = withLoading()(TradeMonths);

const styles = StyleSheet.create({
  months: { gap: 16 },
  trades: { gap: 8 },
  month: { textTransform: 'capitalize' },
});
