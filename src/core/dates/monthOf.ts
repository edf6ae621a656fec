import { getCurrentLocale } from '@/i18n';

/** "April, 2024". Vietnamese writes its months small, also where a heading begins with one. */
export function monthOf(time: Date) {
  const month = time.toLocaleDateString(getCurrentLocale(), { month: 'long' });
  return `${month.charAt(0).toUpperCase()}${month.slice(1)}, ${time.getFullYear()}`;
}
