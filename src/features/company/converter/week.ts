import { type Amount, divide, multiply, subtract, withPrecision } from '@/core/amounts';

const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];
const HOURS_A_DAY = 24;

/** "Mar 07" */
export function daysAgoToFormattedDate(days: number) {
  const day = new Date();
  day.setDate(day.getDate() - days);
  return `${MONTHS[day.getMonth()]} ${String(day.getDate()).padStart(2, '0')}`;
}

export const calculateDiffInPercentage = (from: Amount, to: Amount) =>
  withPrecision(multiply(divide(subtract(to, from), from), 100), 2);

/** Of hourly prices those at this hour of each day. The last one is of now, so they are counted from the end. */
export const convertDataPriceHourlyToDaily = <Price>(list: Price[] = []) =>
  list.filter((_, at) => (list.length - 1 - at) % HOURS_A_DAY === 0);
