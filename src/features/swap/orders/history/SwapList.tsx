/*
 * Lists the orders of the history under a heading for each month. The refs come from the event
 * pool, already grouped by month, and each row gets only its ref. Skeleton, error and empty box
 * matter only while there are no orders, so a reload keeps the present rows in view.
 */
import { View } from 'react-native';
import { monthOf } from '@/core/dates/monthOf';
import { EventPool, useExternalStore } from '@/core/market';
import { translate } from '@/i18n';
import { type LoadedList, withLoading } from '@/navigation';
import { Card } from '@/ui/kit/Card';
import { EmptyBox } from '@/ui/kit/EmptyBox';
import { VText } from '@/ui/kit/VText';
import { Skeleton } from '@/ui/shared/states/Skeleton';
import { SwapOrderListItem } from '../SwapOrderListItem';

/** "2027-01" → "January, 2027" */
function monthName(month: string) {
  // "2027-01" becomes 2027 and 1; `Date` counts months from 0, so 1 - 1 = 0 is January.
  const [year, number] = month.split('-').map(Number);
  return monthOf(new Date(year ?? 0, (number ?? 1) - 1));
}

interface Props extends LoadedList {
  /** The list shows itself that it is on its way. */
  isLoading: boolean;
  tabStatus: string;
}

/** The orders of the history, month by month. */
export const SwapList = withLoading({ displayWhileLoading: true })(({ isLoading, error, tabStatus }: Props) => {
  const months = Object.entries(useExternalStore(EventPool.swapHistory, ({ swapRefsByMonth }) => swapRefsByMonth));
  if (months.length === 0) {
    if (isLoading) return <Skeleton rows={4} rowHeight={116} />;
    // After a failure the empty box would wrongly say that there are no orders.
    if (error) return null;
    return (
      <Card>
        <EmptyBox title={translate('generic_empty')} />
      </Card>
    );
  }
  return months.map(([month, refs]) => (
    <View key={month}>
      <VText heading={2} type="h6" style={{ marginBottom: 8 }}>
        {monthName(month)}
      </VText>
      {refs.map(ref => (
        <SwapOrderListItem key={ref} swapRef={ref} tabStatus={tabStatus} screen="history" />
      ))}
    </View>
  ));
});
