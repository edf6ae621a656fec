import { languageOf } from '@/i18n/languageOf';
import { deviceLocale } from '@/platform/deviceLocale';

/**
 * What is said while no texts can be there yet: the app is looking for its servers, or could not start. A language without
 * a line here is spoken to in English.
 */
const lines = {
  en: { looking: 'Looking for another way to our servers…', retry: 'Retry' },
  vi: { looking: 'Đang tìm đường khác đến máy chủ…', retry: 'Thử lại' },
};

/** Nobody has chosen a language yet: the device says which. */
export const startingWords = () => lines[languageOf(deviceLocale().tag) as keyof typeof lines] ?? lines.en;
