import type { SchedulePlan } from '@/features/buy/recurring/records';
import { aheadOfUtc } from '../../core/aheadOfUtc';

const DAY = 24 * 60 * 60_000;

/** A buy that is due. */
export interface Due {
  /** Ms since the epoch. */
  at: number;
  /** The date in the schedule's own time zone, such as "2026-03-29". Each is bought for once. */
  date: string;
}

/** When the clocks of a place show a time. One that a change of the clocks leaves out counts from the end of the gap, and one that comes twice is the first. */
function momentOf(shown: number, timeZone: string) {
  const [early = shown, late = shown] = [shown - DAY, shown + DAY]
    .map(near => shown - aheadOfUtc(near, timeZone))
    .sort((one, other) => one - other);
  return early + aheadOfUtc(early, timeZone) === shown ? early : late;
}

const isDayOf = ({ repeat_frequency, day_of_week, day_of_month }: SchedulePlan, day: Date) =>
  repeat_frequency === 'daily' ||
  (repeat_frequency === 'weekly' ? day.getUTCDay() === day_of_week : day.getUTCDate() === day_of_month);

/** The first time after `now` at which a schedule buys, on a later date than the last one that was bought for. */
export function nextRun(plan: SchedulePlan, now: number, lastDate = ''): Due {
  const today = Math.floor((now + aheadOfUtc(now, plan.time_zone)) / DAY) * DAY;
  for (let day = today; ; day += DAY) {
    const date = new Date(day).toISOString().slice(0, 10);
    if (date <= lastDate || !isDayOf(plan, new Date(day))) continue;
    const at = momentOf(day + plan.hour * 60 * 60_000, plan.time_zone);
    if (at > now) return { at, date };
  }
}
