import { localeOfDates } from './localeOfDates';

/**
 * A date, or a part of one, in the words of the app's language: "31 January 2027". Some browsers know no months in Hausa,
 * Khmer or Lao, and would write "2027 M01 31" or English: there it stands in numbers.
 */
export function dateInWords(day: Date, options: Intl.DateTimeFormatOptions): string {
  const locale = localeOfDates();
  const text = day.toLocaleDateString(locale, options);
  const isKnown = Intl.DateTimeFormat.supportedLocalesOf(locale).length > 0 && !/\bM\d\d\b/.test(text);
  return isKnown ? text : day.toLocaleDateString('en-GB', inNumbers(options));
}

const inNumbers = ({ dateStyle, day, year }: Intl.DateTimeFormatOptions): Intl.DateTimeFormatOptions => ({
  day: dateStyle || day ? '2-digit' : undefined,
  month: '2-digit',
  year: dateStyle || year ? 'numeric' : undefined,
});

/** A day as people say it: "31 January 2027". */
export const formatLongDate = (day: Date) => dateInWords(day, { dateStyle: 'long' });
