import { parseMoment } from '@/core/dates';
import { monthOf } from '@/core/dates/monthOf';
import type { TradeWithRole } from '../../../trade-room/records';

/** The trades under the month in which each began. Months and trades keep the order of the list. */
export function groupByMonth(trades: TradeWithRole[]) {
  const months = new Map<string, TradeWithRole[]>();
  for (const one of trades) {
    const began = parseMoment(one.trade.created_at);
    const month = began ? monthOf(began.toDate()) : '';
    months.set(month, [...(months.get(month) ?? []), one]);
  }
  return [...months];
}
