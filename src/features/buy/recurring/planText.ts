import { translate } from '@/i18n';
import type { SchedulePlan } from './records';
import { isOwnClock, placeOf } from './timeZone';

/** By the server's number. */
export const DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;

/** "Every week: Monday, 06:00". Somebody who has gone elsewhere meanwhile is told whose clock it is. */
export function planText({ repeat_frequency, day_of_week = 0, day_of_month, hour, time_zone }: SchedulePlan) {
  const time = `${String(hour).padStart(2, '0')}:00${isOwnClock(time_zone) ? '' : ` (${placeOf(time_zone)})`}`;
  if (repeat_frequency === 'daily') return translate('recurring_buy_every_day', { time });
  if (repeat_frequency === 'weekly')
    return translate('recurring_buy_every_week', { day: translate(DAYS[day_of_week] ?? 'sunday'), time });
  return translate('recurring_buy_every_month', { day: String(day_of_month), time });
}
