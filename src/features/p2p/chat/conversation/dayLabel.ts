import { formatDate } from '@/core/dates';
import { isToday, isYesterday } from '@/core/dates/dayNames';
import { translate } from '@/i18n';

/** The day of a message, in unix seconds, as one would say it. */
export function dayLabel(at: number) {
  if (isToday(at)) return translate('today');
  return isYesterday(at) ? translate('yesterday') : formatDate(at);
}
