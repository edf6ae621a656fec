import { SERVER_ENV } from '@/core/env/globals';
import { deviceLocale } from '@/platform/deviceLocale';
import { languageOf } from './languageOf';
import { switchableLocales } from './loadTranslation';

/** Each language in its own words. */
export const LANGUAGE_NAMES: Record<string, string> = {
  en: 'English',
  vi: 'Tiếng Việt',
  id: 'Bahasa Indonesia',
  km: 'ភាសាខ្មែរ',
  'zh-CN': '中文',
  'zh-TW': '中文',
  fa: 'فارسی',
  fr: 'Français',
  ru: 'Pусский',
  ja: '日本語',
  th: 'คนไทย',
  lo: 'ໄທລາວ',
  es: 'Español',
  it: 'Italiano',
  pt: 'Português',
  tr: 'Türkçe',
  sv: 'Svenska',
  ha: 'Hausa',
};

export const isSupportedLanguage = (code: string): boolean => Object.hasOwn(LANGUAGE_NAMES, code);

export const getCurrentLocale = (): string => SERVER_ENV.locale ?? 'en';
export const getCurrentCountry = (): string => SERVER_ENV.current_country ?? '';
export const getCurrentLanguageName = (): string => LANGUAGE_NAMES[getCurrentLocale()] ?? getCurrentLocale();

/** Where two languages have one name, their readers tell them by the way they are written. */
const NAMES_IN_CHOICE: Record<string, string> = { ...LANGUAGE_NAMES, 'zh-CN': '简体中文', 'zh-TW': '繁體中文' };

/** The languages on offer, as items of a choice. */
export const getLanguageOptions = (): { value: string; label: string }[] =>
  switchableLocales().map(code => ({ value: code, label: NAMES_IN_CHOICE[code] ?? code }));

/** The device's language in the form of our codes; it may be one that the app does not speak. */
export const getCurrentDeviceLanguage = (): string => languageOf(deviceLocale().tag);

export const getCurrentDeviceCountry = (): string | undefined => deviceLocale().country;
