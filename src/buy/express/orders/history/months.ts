import { getCurrentLocale } from '@/i18n';

/** "April, 2024", of a time in unix seconds. */
export function monthOf(timestamp: number) {
  const time = new Date(timestamp * 1000);
  const month = time.toLocaleDateString(getCurrentLocale(), { month: 'long' });
  return `${month.charAt(0).toUpperCase()}${month.slice(1)}, ${time.getFullYear()}`;
}
