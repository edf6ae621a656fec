import { languageOf } from '@/i18n/languageOf';
import { deviceLocale } from '@/platform/deviceLocale';
import { unloadedWords } from './unloadedWords';

/** Nobody has chosen a language yet: the device says which. */
export const startingWords = () => unloadedWords(languageOf(deviceLocale().tag));
