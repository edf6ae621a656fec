import type { InvestmentRecord } from '@/features/invest/investments/records';

const columns = [
  'ref',
  'status',
  'base_coin',
  'base_amount',
  'margin_leverage',
  'open_counter_amount',
  'current_profit',
  'started_at_timestamp',
  'stopped_at_timestamp',
] as const;

/** A list as the file that people get by mail. */
export const csvOf = (investments: InvestmentRecord[]) =>
  [columns, ...investments.map(one => columns.map(column => one[column]))].map(row => row.join(',')).join('\n');
