/** The language of a tag such as "vi-VN" or "zh-Hant-TW", in the form of our codes; it may be one that we do not speak. */
export function languageOf(tag: string): string {
  const [language = 'en', ...variant] = tag.split(/[-_]/);
  if (language === 'zh') return variant.some(part => /^(hant|tw|hk|mo)$/i.test(part)) ? 'zh-TW' : 'zh-CN';
  return language === 'in' ? 'id' : language.toLowerCase(); // "in" is what old Android calls Indonesian
}
