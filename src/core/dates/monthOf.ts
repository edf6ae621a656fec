import { dateInWords } from './longDate';

/** "April, 2024". Vietnamese writes its months small, also where a heading begins with one. Some languages number them. */
export function monthOf(time: Date) {
  const month = dateInWords(time, { month: 'long' });
  if (/^\d/.test(month)) return dateInWords(time, { month: 'long', year: 'numeric' });
  return `${month.charAt(0).toUpperCase()}${month.slice(1)}, ${time.getFullYear()}`;
}
