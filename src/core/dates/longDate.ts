import { getCurrentLocale } from '@/i18n';

/** A day as people say it: "31 January 2027". */
export const formatLongDate = (day: Date) => day.toLocaleDateString(getCurrentLocale(), { dateStyle: 'long' });
