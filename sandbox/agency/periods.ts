import type { IncomePeriod } from '@/features/agency/page/records';
import { aheadOfUtc } from '../core/aheadOfUtc';

export const DAY = 24 * 60 * 60_000;

/** The day, week or month of a moment, as the people of a place count them. It ends where the next one begins. */
export function periodOf(at: number, period: IncomePeriod, timeZone = 'UTC') {
  const ahead = aheadOfUtc(at, timeZone);
  const there = new Date(at + ahead);
  const [year, month, day] = [there.getUTCFullYear(), there.getUTCMonth(), there.getUTCDate()];
  const monday = day - ((there.getUTCDay() + 6) % 7);
  const [from, to] = {
    day: [Date.UTC(year, month, day), Date.UTC(year, month, day + 1)] as const,
    week: [Date.UTC(year, month, monday), Date.UTC(year, month, monday + 7)] as const,
    month: [Date.UTC(year, month), Date.UTC(year, month + 1)] as const,
  }[period];
  return { from: from - ahead, to: to - ahead };
}
