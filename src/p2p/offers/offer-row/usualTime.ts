import { translate } from '@/i18n';

/** How long trades usually take. Without seconds: nobody can count on them. */
export function usualTime(seconds: number) {
  const minutes = Math.max(Math.round(seconds / 60), 1);
  return minutes < 90
    ? translate('offer_usually_minutes', { count: minutes })
    : translate('offer_usually_hours', { count: Math.round(minutes / 60) });
}
