/*
 * Sets up three recurring buys for one user, with the orders they would have made before now. For
 * each, nextRun walks forward from a point in the past to collect dates, keepPast turns these into
 * orders, and the schedule book notes them as runs. The schedules then go on by themselves, except
 * one that is paused.
 */
import type { SchedulePlan } from '@/features/buy/recurring/records';
import { forPeople } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { keepPast, type Past } from '../../swap/orders/pastOrders';
import { nextRun } from './nextRun';
import { scheduleBook } from './scheduleBook';

interface PastSchedule {
  /**
   * The paying coin and the time zone may be left out, as pastBuys fills them in.
   */
  plan: Pick<SchedulePlan, 'destination_coin' | 'repeat_source_amount' | 'repeat_frequency' | 'hour'> &
    Partial<SchedulePlan>;
  runs: number;
  /** In days, about. */
  every: number;
  isPaused?: true;
}

const usual: PastSchedule[] = [
  {
    plan: {
      destination_coin: 'eth',
      repeat_source_amount: '500000',
      repeat_frequency: 'monthly',
      day_of_month: 5,
      hour: 9,
    },
    ...{ runs: 3, every: 30 },
  },
  {
    plan: {
      destination_coin: 'btc',
      repeat_source_amount: '200000',
      repeat_frequency: 'weekly',
      day_of_week: 1,
      hour: 6,
    },
    ...{ runs: 5, every: 7 },
  },
  {
    plan: { destination_coin: 'usdt', repeat_source_amount: '60000', repeat_frequency: 'daily', hour: 20 },
    ...{ runs: 4, every: 1, isPaused: true },
  },
];

const DAY = 24 * 60 * 60_000;

/** What people set up before the sandbox opened, and what it has bought since. */
export const pastBuys: SandboxFeature = sandbox => {
  const book = scheduleBook(sandbox);
  const keep = keepPast(sandbox);
  const source_coin = 'vnd';

  forPeople(sandbox, { linh: usual }, (owner, past) => {
    for (const { plan, runs, every, isPaused } of past) {
      const schedule = book.add(owner, { source_coin, time_zone: 'Asia/Ho_Chi_Minh', ...plan });
      const now = sandbox.clock.now();
      const dates: Past[] = [];
      // Starts one period earlier than needed, as a period is approximate. Five weekly runs start
      // 42 days back, which gives six dates, and slice keeps the latest five.
      let due = nextRun(schedule.record, now - (runs + 1) * every * DAY);
      for (; due.at < now; due = nextRun(schedule.record, due.at))
        dates.push({
          daysAgo: (now - due.at) / DAY,
          swap: [String(plan.repeat_source_amount), source_coin, plan.destination_coin],
        });
      // Keeping each order as a run also adds it to the schedule's totals.
      for (const order of keep(owner, dates.slice(-runs))) book.keep(schedule, order);
      // Adding the schedule has already set a timer for its next buy, and this takes it away.
      if (isPaused) book.rest(schedule, { scope: 'paused' });
    }
  });
};
