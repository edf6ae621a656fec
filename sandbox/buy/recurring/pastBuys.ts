import type { SchedulePlan } from '@/buy/recurring/records';
import { forPeople } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { keepPast, type Past } from '../../swap/orders/pastOrders';
import { scheduleBook } from './scheduleBook';

interface PastSchedule {
  plan: Pick<SchedulePlan, 'destination_coin' | 'repeat_source_amount' | 'repeat_frequency' | 'hour'> &
    Partial<SchedulePlan>;
  runs: number;
  /** In days. */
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

const DAY = 24 * 60 * 60;

/** What people set up before the sandbox opened, and what it has bought since. */
export const pastBuys: SandboxFeature = sandbox => {
  const book = scheduleBook(sandbox);
  const keep = keepPast(sandbox);
  const source_coin = 'vnd';

  forPeople(sandbox, { linh: usual }, (owner, past) => {
    for (const { plan, runs, every, isPaused } of past) {
      const schedule = book.add(owner, { source_coin, time_zone: 'Asia/Ho_Chi_Minh', ...plan });
      const daysLeft = ((schedule.record.next_run_at_timestamp ?? 0) - sandbox.clock.seconds()) / DAY;
      const orders = Array.from({ length: runs }, (_, index) => ({
        daysAgo: (runs - index) * every - daysLeft,
        swap: [String(plan.repeat_source_amount), source_coin, plan.destination_coin] as Past['swap'],
      }));
      for (const order of keep(owner, orders)) book.keep(schedule, order);
      if (isPaused) book.rest(schedule, { scope: 'paused' });
    }
  });
};
