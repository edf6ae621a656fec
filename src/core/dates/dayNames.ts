import dayjs from 'dayjs';

const isDayAgo = (unixSeconds: number, days: number) =>
  dayjs.unix(unixSeconds).isSame(dayjs().subtract(days, 'day'), 'day');

/** On the reader's own calendar, at this moment: an app may stay open past midnight. */
export const isToday = (unixSeconds: number) => isDayAgo(unixSeconds, 0);
export const isYesterday = (unixSeconds: number) => isDayAgo(unixSeconds, 1);
