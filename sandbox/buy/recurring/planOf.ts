/*
 * Checks a requested schedule and returns a new plan made of the fields that belong to it. The
 * swap is checked first, then the least amount, the day and the hour. Both new and edited
 * schedules pass through here before they reach the schedule book.
 */
import type { RepeatFrequency, SchedulePlan } from '@/features/buy/recurring/records';
import { refuse } from '../../core/refuse';
import type { Sandbox } from '../../core/sandbox';
import { isMoney } from '../../swap/coins';
import { notSupported, swapOf } from '../../swap/orders/newOrder';
import { recurringSettings } from './settings';

const frequencies: RepeatFrequency[] = ['daily', 'weekly', 'monthly'];

/**
 * Number.isInteger doesn't convert, so 9.5, "9" and undefined all fail.
 */
const isWithin = (value: unknown, least: number, most: number) =>
  Number.isInteger(value) && Number(value) >= least && Number(value) <= most;

function isTimeZone(timeZone: unknown) {
  try {
    // The constructor throws on an unknown zone. The check for a string comes first, because
    // undefined would stand for the machine's own zone and pass.
    return typeof timeZone === 'string' && !!new Intl.DateTimeFormat('en', { timeZone });
  } catch {
    return false;
  }
}

/** What somebody asks for, if it can be kept for years: money for a coin, at an hour that comes on every chosen day. */
export function planOf(sandbox: Sandbox, asked: SchedulePlan): SchedulePlan {
  const { source, destination, paid } = swapOf(sandbox, { ...asked, source_amount: asked.repeat_source_amount });
  if (!isMoney(source) || isMoney(destination)) notSupported();
  const least = recurringSettings.recurring_buy_min_amounts?.[source] ?? 0;
  if (paid.lt(least))
    refuse(
      `Spend at least ${least} ${source.toUpperCase()} each time.`,
      `Mỗi lần mua ít nhất ${least} ${source.toUpperCase()}.`,
    );
  const { repeat_frequency, day_of_week, day_of_month, hour, time_zone } = asked;
  // Sunday is 0. Days of the month end at 28, the last one that February has each year.
  const hasDay = {
    daily: true,
    weekly: isWithin(day_of_week, 0, 6),
    monthly: isWithin(day_of_month, 1, 28),
  };
  if (!frequencies.includes(repeat_frequency) || !hasDay[repeat_frequency])
    refuse('Choose a day that comes each time.', 'Hãy chọn một ngày có trong mọi kỳ.');
  if (!isWithin(hour, 0, 23) || !isTimeZone(time_zone)) refuse('Choose an hour.', 'Hãy chọn giờ.');
  // A day that doesn't go with the frequency is dropped: a daily plan sent with day_of_week 3
  // comes out without it.
  return {
    source_coin: source,
    destination_coin: destination,
    repeat_source_amount: paid.toFixed(),
    repeat_frequency,
    ...(repeat_frequency === 'weekly' && { day_of_week }),
    ...(repeat_frequency === 'monthly' && { day_of_month }),
    hour,
    time_zone,
  };
}
