import { parseMoment } from '@/core/dates';
import { getCurrentLocale } from '@/i18n';
import type { TradeWithRole } from '../../../trade-room/records';

/** "January, 2027" */
function monthOf({ trade: { created_at } }: TradeWithRole) {
  const moment = parseMoment(created_at);
  return moment ? `${moment.toDate().toLocaleDateString(getCurrentLocale(), { month: 'long' })}, ${moment.year()}` : '';
}

/** The trades under the month in which each began. Months and trades keep the order of the list. */
export function groupByMonth(trades: TradeWithRole[]) {
  const months = new Map<string, TradeWithRole[]>();
  for (const one of trades) {
    const month = monthOf(one);
    months.set(month, [...(months.get(month) ?? []), one]);
  }
  return [...months];
}
