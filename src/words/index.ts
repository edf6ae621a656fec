import type { Language } from '@/i18n/table';
import type { later } from './en';

/** The languages as they are offered: what most people here speak, then by their own names. A new one is a folder like `vi` and a line here. */
export const languages: Record<string, () => Promise<Language<keyof typeof later>>> = {
  en: () => import('./en'),
  vi: () => import('./vi'),
  id: () => import('./id'),
  es: () => import('./es'),
  fr: () => import('./fr'),
  ha: () => import('./ha'),
  it: () => import('./it'),
  pt: () => import('./pt'),
  sv: () => import('./sv'),
  tr: () => import('./tr'),
  ru: () => import('./ru'),
  th: () => import('./th'),
  lo: () => import('./lo'),
  km: () => import('./km'),
  fa: () => import('./fa'),
  ja: () => import('./ja'),
  'zh-CN': () => import('./zh-CN'),
  'zh-TW': () => import('./zh-TW'),
};

/** The texts of the front door where most people knock: nobody waits for the language first to ask for them. */
export const frontDoor: Record<string, () => Promise<unknown>> = {
  en: () => import('./en/home'),
  vi: () => import('./vi/home'),
};
