/*
 * Writes an article's date in two styles through one helper, so that an empty or absent date
 * becomes an empty text in both and not an invalid date.
 */
import { parseMoment } from '@/core/dates';
import { dateInWords } from '@/core/dates/longDate';

function written(value: string | undefined, options: Intl.DateTimeFormatOptions) {
  const moment = value && parseMoment(value);
  return moment ? dateInWords(moment.toDate(), options) : '';
}

/** "March 5, 2021"; nothing where the article has no date. */
export const longDateOf = (value?: string) => written(value, { dateStyle: 'long' });

/** "March 05, 2021". */
export const evenDateOf = (value?: string) => written(value, { year: 'numeric', month: 'long', day: '2-digit' });
