/** Words: every shown text is looked up here by its key, in the language in use. */

export { inPercent } from './inPercent';
export { comma, inSeries } from './inSeries';
export {
  everydayAreas,
  loadTranslation,
  loadWords,
  setLanguages,
  switchableLocales,
  useLanguage,
} from './loadTranslation';
export {
  getCurrentCountry,
  getCurrentDeviceCountry,
  getCurrentDeviceLanguage,
  getCurrentLanguageName,
  getCurrentLocale,
  getLanguageOptions,
  isSupportedLanguage,
  LANGUAGE_NAMES,
} from './locale';
export { pmTranslate } from './pmTranslate';
export { TRANSLATIONS, translate } from './translate';
export { beforeValue, inOneText, withColon, withSpace } from './withColon';
