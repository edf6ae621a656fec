/*
 * Checks nextRun against time zones, changes of the clocks and short months. Each row of the table
 * starts at a moment and feeds every result back in as the new present and last date, the way a
 * running schedule would. A separate test covers an hour that is moved later on a date already
 * bought for.
 */
import type { SchedulePlan } from '@/features/buy/recurring/records';
import { nextRun } from './nextRun';

/**
 * The days come last, so that weekly and monthly replace the daily frequency.
 */
const plan = (time_zone: string, hour: number, days: Partial<SchedulePlan> = {}): SchedulePlan => ({
  ...{ source_coin: 'vnd', destination_coin: 'btc', repeat_source_amount: '100000', repeat_frequency: 'daily' },
  ...{ time_zone, hour },
  ...days,
});
/**
 * Days count from Sunday as 0, so 1 is Monday.
 */
const weekly = (day_of_week: number) => ({ repeat_frequency: 'weekly', day_of_week }) as const;
const monthly = (day_of_month: number) => ({ repeat_frequency: 'monthly', day_of_month }) as const;

test.each<[string, SchedulePlan, string, string[]]>([
  [
    'Monday morning in Hanoi is Sunday in UTC',
    plan('Asia/Ho_Chi_Minh', 6, weekly(1)),
    '2026-03-04T12:00Z',
    ['2026-03-08T23:00Z', '2026-03-15T23:00Z'],
  ],
  [
    'a whole hour in India is a half one in UTC',
    plan('Asia/Kolkata', 9),
    '2026-03-01T03:30Z',
    ['2026-03-02T03:30Z', '2026-03-03T03:30Z'],
  ],
  [
    'the hour stays the same when summer time begins',
    plan('Europe/London', 8),
    '2026-03-28T07:00Z',
    ['2026-03-28T08:00Z', '2026-03-29T07:00Z', '2026-03-30T07:00Z'],
  ],
  [
    'an hour that the clocks leave out is bought for when they go on',
    plan('Europe/London', 1),
    '2026-03-28T02:00Z',
    ['2026-03-29T01:00Z', '2026-03-30T00:00Z'],
  ],
  [
    'an hour that comes twice is bought for once',
    plan('Europe/London', 1),
    '2026-10-24T02:00Z',
    ['2026-10-25T00:00Z', '2026-10-26T01:00Z'],
  ],
  [
    'the last day that can be chosen is in every month, February too',
    plan('Africa/Lagos', 0, monthly(28)),
    '2026-01-28T00:00Z',
    ['2026-02-27T23:00Z', '2026-03-27T23:00Z'],
  ],
])('%s', (_, chosen, start, runs) => {
  let now = Date.parse(start);
  let lastDate: string | undefined;
  for (const run of runs) {
    const due = nextRun(chosen, now, lastDate);
    // Shortens "2026-03-08T23:00:00.000Z" to "2026-03-08T23:00Z", the form used in the table.
    expect(new Date(due.at).toISOString().replace(':00.000', '')).toBe(run);
    now = due.at;
    lastDate = due.date;
  }
});

test('a later hour on a date that was bought for waits for the next date', () => {
  // It is 10:00 in Hanoi, so 20:00 is still to come that day, and the last date alone is what
  // rules it out.
  const due = nextRun(plan('Asia/Ho_Chi_Minh', 20), Date.parse('2026-03-04T03:00Z'), '2026-03-04');
  expect(due.date).toBe('2026-03-05');
});
