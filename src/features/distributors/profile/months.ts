import dayjs from 'dayjs';
import { dateInWords } from '@/core/dates/longDate';
import { translate } from '@/i18n';

/** What the address of a month's page holds: "2026-05". */
export const MONTH = 'YYYY-MM';

const nameAlone = (month: dayjs.Dayjs) => dateInWords(month.toDate(), { month: 'long' });
const nameOf = (month: dayjs.Dayjs) =>
  month.format(translate('month_year_format').replace('MMMM', `[${nameAlone(month)}]`));

/** How a month is called that stands in an address. */
export const nameOfMonth = (key: string) => nameOf(dayjs(key));

/** The months that can be looked at, the oldest first. Without a first one, or with one to come, it is the last alone. */
export function generateMonthListFromEarliesMonthToThisMonth(earliest?: string, current?: string) {
  const last = dayjs(current).startOf('month');
  const before = earliest ? Math.max(last.diff(dayjs(earliest).startOf('month'), 'month'), 0) : 0;
  return Array.from({ length: before + 1 }, (_, index) => {
    const month = last.subtract(before - index, 'month');
    return { key: month.format(MONTH), monthYear: nameOf(month) };
  });
}

/** The names of a month and of the one before it; of the present one when none is named. */
export function namesAround(day?: string) {
  const month = dayjs(day).startOf('month');
  return { thisMonth: nameAlone(month), previousMonth: nameAlone(month.subtract(1, 'month')) };
}

/** Nothing can be added any more to a month ("2026-05") before the present one, which has no name. */
export const isOver = (month: string | undefined, currentMonth: string) =>
  month !== undefined && !currentMonth.startsWith(month);
