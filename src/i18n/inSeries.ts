import { getCurrentLocale } from './locale';

const COMMAS: Record<string, string> = { fa: '، ', ja: '、', 'zh-CN': '、', 'zh-TW': '、' };

/** What the language puts between two names of a series. */
export const comma = () => COMMAS[getCurrentLocale()] ?? ', ';

/** "Bank transfer, Gift card" */
export const inSeries = (names: readonly string[]) => names.join(comma());
