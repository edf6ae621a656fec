import type { Language } from '@/i18n/table';
import type { codes } from './codes';
import type { later } from './en';

/** A new language is a folder like `vi`, its code in `codes.ts` and a line here. */
export const languages: Record<string, () => Promise<Language<keyof typeof later>>> = {
  en: () => import('./en'),
  vi: () => import('./vi'),
} satisfies Record<(typeof codes)[number], unknown>;
