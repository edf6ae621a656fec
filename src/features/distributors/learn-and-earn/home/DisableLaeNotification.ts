import { loadWords } from '@/i18n';
import { later } from '@/ui/shared/later';

/** Stands in place of what has moved to the learning site. Hardly anybody sees it. */
export const DisableLaeNotification = later(async () => {
  const [{ MovedToOstavel }] = await Promise.all([import('./MovedToOstavel'), loadWords('verification')]);
  return MovedToOstavel;
}, null);
