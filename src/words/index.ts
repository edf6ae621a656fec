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
  tr: () => import('./tr'),
  it: () => import('./it'),
  ja: () => import('./ja'),
  'zh-CN': () => import('./zh-CN'),
  'zh-TW': () => import('./zh-TW'),
  sv: () => import('./sv'),
  ha: () => import('./ha'),
};

/** The texts of the front door where most people knock: nobody waits for the language first to ask for them. */
export const frontDoor: Record<string, () => Promise<unknown>> = {
  en: () => import('./en/home'),
  vi: () => import('./vi/home'),
};
