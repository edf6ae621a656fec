/*
 * Draws the trades of one tab in the compact view, under a heading for each month. The list goes
 * through groupByMonth, and the pairs of month and trades that come back are drawn in their order.
 * With no group to draw, NoTrades speaks instead, unless loading failed.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { getCurrentCoin } from '@/core/amounts';
import { useStateGo } from '@/core/location';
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
function TradeMonths({ tradeItems, error, filters }: TradeMonthsProps) {
  // The fallback to an empty array stands inside the callback: as a dependency it would be new at
  // each render and undo the memo.
  const months = useMemo(() => groupByMonth(tradeItems ?? []), [tradeItems]);
  // After a failure an empty list proves nothing, so nobody is told that there are no trades.
  if (months.length === 0) return error ? null : <NoTrades isSearch={Boolean(filters?.ref)} />;
  return (
    <View style={styles.months}>
      {months.map(([month, trades]) => (
        <View key={month} testID="trade-list" style={styles.trades}>
          <VText heading={2} type="l3" bold>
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

/**
 * A search without a hit gets no button: trades may well exist under another number.
 */
function NoTrades({ isSearch }: { isSearch: boolean }) {
  const stateGo = useStateGo();
  if (isSearch) return <EmptyBox title={translate('ui_nothing_found')} />;
  return (
    <EmptyBox
      title={translate('tradesNotFound')}
      btnTitle={translate('trade_choose_offer')}
      onPress={() => stateGo({ type: 'root.landing', payload: { mode: getCurrentCoin() } })}
    />
  );
}

export const TradeListWithLoading = withLoading()(TradeMonths);

const styles = StyleSheet.create({
  months: { gap: 16 },
  trades: { gap: 8 },
});
