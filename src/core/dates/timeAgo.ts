import { serverNow } from '@/core/clock';
import { translate } from '@/i18n/translate';
import { formatDate } from './dateTimes';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

/** How long ago a time in unix seconds was, in words; what is older than a month has its date. */
export function timeAgo(unixSeconds: number): string {
  const age = serverNow() / 1000 - unixSeconds;
  if (age < MINUTE) return translate('time_just_now');
  if (age >= 30 * DAY) return formatDate(unixSeconds);
  const [unit, name] =
    age < HOUR ? ([MINUTE, 'minute'] as const) : age < DAY ? ([HOUR, 'hour'] as const) : ([DAY, 'day'] as const);
  const count = Math.floor(age / unit);
  return translate(count === 1 ? `time_${name}_ago` : `time_${name}s_ago`, { count });
}
