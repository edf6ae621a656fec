import { SERVER_ENV } from '@/core/env/globals';
import { hasWords, switchableLocales } from '@/i18n/loadTranslation';
import { area } from './market';

/** The language that a country's addresses stand for when they name none: its own, or English until we speak that. */
export function languageHere(country = SERVER_ENV.current_country): string {
  const own = SERVER_ENV.country_locale?.[country ?? ''];
  return hasWords(own) ? own : 'en';
}

/**
 * The one address under which a page can always be read in a language: "/btc/vn" in the country's own, "/btc/vn-en" in
 * English. Some paths come without the country, such as "/forum/series/3-basics": it is put in.
 */
export const lastingAddress = (path: string, language: string) =>
  path.replace(area, `/$1/${SERVER_ENV.current_country}${language === languageHere() ? '' : `-${language}`}`);

/** The same in every language that we speak. */
export const lastingAddresses = (path: string): Record<string, string> =>
  Object.fromEntries(switchableLocales().map(language => [language, lastingAddress(path, language)]));
