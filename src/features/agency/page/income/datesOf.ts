import { formatDate } from '@/core/dates';
import type { IncomeEntry } from '../records';

const HALF_A_DAY = 12 * 3600;

/**
 * The days of an income, of which the first and the last are named. They begin and end at midnight where the agent is;
 * at noon the date is the same nearly everywhere.
 */
export function datesOf({ from_timestamp, to_timestamp }: Pick<IncomeEntry, 'from_timestamp' | 'to_timestamp'>) {
  const [first, last] = [formatDate(from_timestamp + HALF_A_DAY), formatDate(to_timestamp - HALF_A_DAY)];
  return first === last ? first : `${first} – ${last}`;
}
