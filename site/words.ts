import type { codes } from '@/words/codes';
import * as en from '@/words/en/pageServer';
import * as vi from '@/words/vi/pageServer';

/** What can be read before there is any code, in every language of the app. */
export const words: Record<(typeof codes)[number], Pick<typeof en, 'amlText'> & { written: object }> = { en, vi };

export const wordsIn = (language: string) => words[language as 'en'] ?? en;
