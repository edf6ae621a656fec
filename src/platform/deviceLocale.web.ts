/** The browser's first language as a tag such as "vi-VN" or "zh-Hant-TW", and the country named in it. */
export function deviceLocale(): { tag: string; country?: string } {
  const tag = navigator.language || 'en';
  return { tag, country: /-([a-z]{2})\b/i.exec(tag)?.[1]?.toLowerCase() };
}
