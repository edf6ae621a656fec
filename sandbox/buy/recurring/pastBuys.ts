import type { SchedulePlan } from '@/buy/recurring/records';
import { forPeople } from '../../core/people';
import type { SandboxFeature } from '../../core/sandbox';
import { marketPrices } from '../../market';
import { Exact, keptAs } from '../../swap/coins';
import { orderList } from '../../swap/orders/orderList';
import { scheduleBook } from './scheduleBook';

interface Past {
  plan: Pick<SchedulePlan, 'destination_coin' | 'repeat_source_amount' | 'repeat_frequency' | 'hour'> &
    Partial<SchedulePlan>;
  runs: number;
  /** In days. */
  every: number;
  isPaused?: true;
}

const usual: Past[] = [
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
  const market = marketPrices(sandbox);
  const book = scheduleBook(sandbox);
  const source_coin = 'vnd';

  forPeople(sandbox, { linh: usual }, (owner, past) => {
    for (const { plan, runs, every, isPaused } of past) {
      const schedule = book.add(owner, { source_coin, time_zone: 'Asia/Ho_Chi_Minh', ...plan });
      const next = schedule.record.next_run_at_timestamp ?? 0;
      for (let ago = runs; ago > 0; ago--) {
        const placed = next - ago * every * DAY;
        const usdThen = (code: string) => market.usdAt(keptAs(code), placed * 1000);
        const paid = new Exact(plan.repeat_source_amount);
        const order = orderList(sandbox).keep(
          owner,
          {
            ...{ ref: '', status: 'filled', order_type: 'market', is_amm_order: true, filled_amount: '0' },
            ...{ source_coin, destination_coin: plan.destination_coin, source_amount: plan.repeat_source_amount },
            ...{ created_at_timestamp: placed, filled_at_timestamp: placed + 3 },
          },
          amount => {
            const gross = amount.times(usdThen(source_coin)).div(usdThen(plan.destination_coin));
            return { gross, got: gross, fees: [] };
          },
          paid,
        );
        book.keep(schedule, order);
      }
      if (isPaused) book.rest(schedule, { scope: 'paused' });
    }
  });
};
