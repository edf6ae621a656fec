import { parseMoment } from '@/core/dates';
import { getCurrentLocale } from '@/i18n';

const written = (value: string | undefined, options: Intl.DateTimeFormatOptions) =>
  (value && parseMoment(value)?.toDate().toLocaleDateString(getCurrentLocale(), options)) || '';

/** "March 5, 2021"; nothing where the article has no date. */
export const longDateOf = (value?: string) => written(value, { dateStyle: 'long' });

/** "March 05, 2021". */
export const evenDateOf = (value?: string) => written(value, { year: 'numeric', month: 'long', day: '2-digit' });
