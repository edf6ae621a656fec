import { getCurrentLocale } from '@/i18n/locale';
import { dateInWords } from './longDate';

/** Languages that put a comma before the year. The others write a month with its year in ways of their own. */
const WITH_COMMA = ['en', 'vi'];

/** "April, 2024", "Avril 2024". Many languages write their months small, also where a heading begins with one. */
export function monthOf(time: Date) {
  const hasComma = WITH_COMMA.includes(getCurrentLocale());
  const month = dateInWords(time, { month: 'long', year: hasComma ? undefined : 'numeric' });
  const heading = `${month.charAt(0).toUpperCase()}${month.slice(1)}`;
  return hasComma ? `${heading}, ${time.getFullYear()}` : heading;
}
