import { getLocales } from 'expo-localization';

/** The first language that the device is set to, as a tag such as "vi-VN" or "zh-Hant-TW", and its country. */
export function deviceLocale(): { tag: string; country?: string } {
  const [first] = getLocales();
  return { tag: first?.languageTag ?? 'en', country: first?.regionCode?.toLowerCase() };
}
