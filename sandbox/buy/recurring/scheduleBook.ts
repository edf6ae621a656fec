/*
 * Keeps the recurring buys of all users in memory and carries them out on the sandbox's clock.
 * Adding or resuming a schedule calls wait, which sets a timer; the timer calls run, which places
 * an order and waits again. When the order is filled, keep adds a run and raises the totals. A
 * lack of money ends the cycle through rest until the user resumes. Changes to an existing record
 * go through change, which also sends it to the owner's channel.
 */
import Big from 'big.js';
import type { RecurringBuyRecord, RecurringBuySchedule, SchedulePlan } from '@/features/buy/recurring/records';
import { said } from '../../core/languages';
import { NotEnoughMoney } from '../../core/ledger';
import { missing, refuse } from '../../core/refuse';
import { service } from '../../core/service';
import type { SandboxUser } from '../../core/users';
import { marketPrices } from '../../market';
import { Exact } from '../../swap/coins';
import { fillInPools } from '../../swap/filling/pools';
import { course } from '../../swap/orders/course';
import { type Order, orderList } from '../../swap/orders/orderList';
import { type Due, nextRun } from './nextRun';

export interface Schedule {
  owner: SandboxUser;
  record: RecurringBuySchedule;
  /** Oldest first. */
  runs: RecurringBuyRecord[];
  /**
   * Set while the schedule runs and undefined while it is paused or cancelled. Callers rely on
   * this to tell which.
   */
  due?: Due;
  /** The last date that was bought for, whatever came of it. */
  lastDate?: string;
  /**
   * Takes back the timer for the due buy.
   */
  cancelNext?: () => void;
}

/** Everybody's recurring buys. Each buy is an order through the pools. */
export const scheduleBook = service(sandbox => {
  const { clock, notices, rooms } = sandbox;
  const market = marketPrices(sandbox);
  const orders = orderList(sandbox);
  const all: Schedule[] = [];
  let lastRunId = 0;

  // The record is changed in place, so those who hold the schedule see the new values at once.
  function change({ owner, record }: Schedule, facts: Partial<RecurringBuySchedule>) {
    Object.assign(record, facts);
    rooms.send(`${owner.id}:recurring_buy_schedules_channel`, 'update', record);
  }
  const tell = ({ owner, record: { id } }: Schedule, message: string) =>
    notices.notify(owner.id, { message, path: `/recurring-buy/schedule/${id}` });

  function wait(schedule: Schedule) {
    // Counts from the present, so dates that went by during a pause are not made up for.
    const due = nextRun(schedule.record, clock.now(), schedule.lastDate);
    // The old timer has to go first. After an edit or a run by hand it is still set, and would buy
    // a second time.
    schedule.cancelNext?.();
    schedule.cancelNext = clock.after(due.at - clock.now(), () => run(schedule));
    schedule.due = due;
    // Timers count in milliseconds, while the record carries whole seconds.
    return Math.floor(due.at / 1000);
  }
  function rest(schedule: Schedule, facts: Partial<RecurringBuySchedule>) {
    // Without this the timer would still go off, find no due buy and be refused.
    schedule.cancelNext?.();
    schedule.due = undefined;
    change(schedule, { ...facts, next_run_at_timestamp: null });
  }

  /** Buys for the date that is due. From then on it is done with, so that none is ever bought for twice. */
  function run(schedule: Schedule) {
    const { owner, record, due } = schedule;
    if (!due) refuse('This recurring buy is not running.', 'Lệnh mua định kỳ này không chạy.');
    // Noted before anything can fail, since wait looks for a date after this one. If the buy for
    // 2026-03-04 finds no money, resuming later that day leads to 2026-03-05 at the earliest.
    schedule.lastDate = due.date;
    // Its owner can't pause it now, and was promised that nothing happens until the account is unlocked.
    if (owner.record.status === 'banned') return change(schedule, { next_run_at_timestamp: wait(schedule) });
    const { source_coin: source, destination_coin: destination, repeat_source_amount: source_amount } = record;
    try {
      const order = orders.place(
        owner,
        { order_type: 'market', is_amm_order: true, source_coin: source, destination_coin: destination, source_amount },
        paid => fillInPools(market, { source, destination, paid }),
      );
      // Set before the order is begun, so that the fill finds it. A run is noted when the order is
      // filled, not when it is placed.
      order.afterFilled = () => keep(schedule, order);
      order.afterEnded = () =>
        tell(
          schedule,
          said(
            `Your recurring buy of ${destination.toUpperCase()} didn't go through. The money is back in your wallet.`,
            `Lệnh mua ${destination.toUpperCase()} định kỳ không thành công. Tiền đã được trả về ví của bạn.`,
          ),
        );
      course(sandbox).begin(order, ['pending', 'executing'], () => orders.fill(order));
      // The next buy is set without waiting for this order to be filled.
      change(schedule, { next_run_at_timestamp: wait(schedule) });
    } catch (error) {
      // Just a lack of money pauses the schedule; other errors are passed on.
      if (!(error instanceof NotEnoughMoney)) throw error;
      const money = source.toUpperCase();
      const status_explanation = said(
        `There wasn't enough ${money} in your wallet, so nothing was bought. Deposit ${money}, then resume.`,
        `Ví của bạn không đủ ${money} nên lệnh mua chưa được thực hiện. Hãy nạp ${money} rồi tiếp tục chạy.`,
      );
      // Rests first, so the schedule is already paused when the notice leads its user there.
      rest(schedule, { scope: 'paused', status_explanation });
      tell(schedule, status_explanation);
    }
  }

  /** Notes what a buy has brought. */
  function keep(schedule: Schedule, { record: order }: Order) {
    // Counted over all schedules, so the ids of one schedule's runs may have gaps.
    lastRunId += 1;
    const { total_source_amount, total_destination_amount } = schedule.record;
    const destination_amount = order.destination_amount ?? '0';
    schedule.runs.push({
      id: lastRunId,
      ref: `RB${lastRunId}`,
      amm_order_ref: order.ref,
      source_coin: order.source_coin,
      source_amount: order.source_amount,
      destination_coin: order.destination_coin,
      destination_amount,
      updated_at_timestamp: order.filled_at_timestamp,
    });
    // Adds to the totals as decimals, not floating point: '1000000' and '1000000' give '2000000'.
    change(schedule, {
      total_source_amount: new Exact(total_source_amount).plus(order.source_amount).toFixed(),
      total_destination_amount: new Big(total_destination_amount).plus(destination_amount).toFixed(),
    });
  }

  return {
    /** Newest first. */
    of: (user: SandboxUser) => all.filter(({ owner }) => owner === user).reverse(),
    own(user: SandboxUser, id: unknown) {
      // The id comes as text from a path, so "4" has to become 4. Text that isn't a number becomes
      // NaN, which equals no id.
      const found = all.find(({ owner, record }) => owner === user && record.id === Number(id));
      if (!found) missing("We couldn't find this recurring buy.", 'Không tìm thấy lệnh mua định kỳ này.');
      return found;
    },
    add(owner: SandboxUser, plan: SchedulePlan) {
      const record: RecurringBuySchedule = {
        ...plan,
        id: all.length + 1,
        scope: 'ongoing',
        total_source_amount: '0',
        total_destination_amount: '0',
        next_run_at_timestamp: null,
      };
      const schedule: Schedule = { owner, record, runs: [] };
      all.push(schedule);
      // Set directly and not through change, so no update is sent for a schedule that is just
      // being made.
      record.next_run_at_timestamp = wait(schedule);
      return schedule;
    },
    // The two days are named because planOf leaves out the one that doesn't apply. Going from
    // weekly to monthly, day_of_week is then overwritten with undefined and the old day doesn't
    // linger.
    edit(schedule: Schedule, { day_of_week, day_of_month, ...plan }: SchedulePlan) {
      change(schedule, { ...plan, day_of_week, day_of_month });
      // The plan has to be in the record first, as wait reads it from there. A resting schedule
      // gets no timer.
      if (schedule.due) change(schedule, { next_run_at_timestamp: wait(schedule) });
    },
    resume: (schedule: Schedule) =>
      change(schedule, { scope: 'ongoing', status_explanation: null, next_run_at_timestamp: wait(schedule) }),
    rest,
    run,
    keep,
  };
});
