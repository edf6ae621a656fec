/**
 * The browser's first language as a tag such as "vi-VN" or "zh-Hant-TW", and the country named in it. A search engine has
 * none: it reads the one that the address stands for, as the server noted it in the page.
 */
export function deviceLocale(): { tag: string; country?: string } {
  const tag = document.documentElement.dataset.locale || navigator.language || 'en';
  return { tag, country: /-([a-z]{2})\b/i.exec(tag)?.[1]?.toLowerCase() };
}
