import { type Amount, formatUniAmount } from '@/core/amounts';
import { translate } from '@/i18n';
import type { RecurringBuySchedule, RepeatFrequency, SchedulePlan } from '../records';
import { ownTimeZone } from '../timeZone';

export interface ScheduleValues {
  destination_coin: string;
  repeat_source_amount: Amount;
  /** Until its field shows, and begins with the usual one. The same goes for the days. */
  repeat_frequency?: RepeatFrequency;
  day_of_week?: number;
  day_of_month?: number;
  /** A whole hour on the clock of `time_zone`; the date says nothing. */
  time: Date;
  time_zone: string;
}

const at = (hour: number) => {
  const time = new Date();
  time.setHours(hour, 0, 0, 0);
  return time;
};

const USUAL_HOUR = 9;

/** A schedule keeps its own time zone when somebody changes it elsewhere: 06:00 in Hanoi stays 06:00 in Hanoi. */
export const valuesOf = (schedule?: RecurringBuySchedule): ScheduleValues => ({
  destination_coin: schedule?.destination_coin ?? 'btc',
  repeat_source_amount: schedule?.repeat_source_amount ?? '',
  repeat_frequency: schedule?.repeat_frequency,
  day_of_week: schedule?.day_of_week,
  day_of_month: schedule?.day_of_month,
  time: at(schedule?.hour ?? USUAL_HOUR),
  time_zone: schedule?.time_zone ?? ownTimeZone(),
});

export function faultsOf({ repeat_source_amount: amount }: ScheduleValues, minValue: Amount, sourceCoin: string) {
  if (amount === '') return { repeat_source_amount: translate('input_required') };
  const minimum = formatUniAmount(minValue, sourceCoin, { unitFormat: 'unit' });
  if (Number(amount) >= Number(minValue) && Number(amount) > 0) return {};
  return { repeat_source_amount: translate('amount_greater_equal_minimum_amount', { minimum }) };
}

/** What the server is asked for: only the day that counts. */
export function planOf(values: ScheduleValues, source_coin: string): SchedulePlan {
  const { repeat_frequency = 'daily', day_of_week, day_of_month, time, ...rest } = values;
  return {
    ...rest,
    source_coin,
    repeat_frequency,
    ...(repeat_frequency === 'weekly' && { day_of_week }),
    ...(repeat_frequency === 'monthly' && { day_of_month }),
    hour: time.getHours(),
  };
}
