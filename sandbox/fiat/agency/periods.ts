import type { IncomePeriod } from '@/wallet/fiat/agency/records';

const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

/** How far the clocks of a place are ahead of UTC. */
function aheadOfUtc(at: number, timeZone: string) {
  const there = new Date(at).toLocaleString('sv-SE', { timeZone }); // "2026-03-01 09:30:00"
  return Math.round((Date.parse(`${there.replace(' ', 'T')}Z`) - at) / MINUTE) * MINUTE;
}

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
