import { languages } from '@/words';
import type * as english from '@/words/en/pageServer';

type Words = Pick<typeof english, 'amlText'> & { written: object };

/** What can be read before there is any code; English where we do not speak a language. */
export const wordsIn = (language: string): Words =>
  require(`../src/words/${Object.hasOwn(languages, language) ? language : 'en'}/pageServer.ts`);
