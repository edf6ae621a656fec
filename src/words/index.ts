import type { Language } from '@/i18n/table';
import type { later } from './en';

/** The languages in the order in which they are offered. A new one is a folder like `vi` and a line here. */
export const languages: Record<string, () => Promise<Language<keyof typeof later>>> = {
  en: () => import('./en'),
  vi: () => import('./vi'),
  es: () => import('./es'),
  id: () => import('./id'),
  fr: () => import('./fr'),
  pt: () => import('./pt'),
  fa: () => import('./fa'),
  lo: () => import('./lo'),
  ru: () => import('./ru'),
  km: () => import('./km'),
  th: () => import('./th'),
};
