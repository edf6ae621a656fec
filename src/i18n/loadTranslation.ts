import { useSyncExternalStore } from 'react';
import type { Language } from '@/i18n/table';
import { preparePage, setPageLanguage } from '@/platform/pageLanguage';
import { setTranslations } from './translate';
import type { Area } from './words';

type Languages = Record<string, () => Promise<Language<Area>>>;

let languages: Languages = {};
let locale = 'en';
const areas = new Set<Area>();
/** The language whose texts are on screen. */
let shown = '';
const listeners = new Set<() => void>();

/**
 * Start-up hands the languages in, because their texts hold links and other pieces of the user interface, which itself
 * looks texts up here.
 */
export const setLanguages = (all: Languages) => {
  languages = all;
};

/** The languages that a user can choose. */
export const switchableLocales = () => Object.keys(languages);

export const hasWords = (code?: string): code is string => !!code && Object.hasOwn(languages, code);

const wordsOf = (code: string) => (languages[code] ?? languages.en)?.();

let expected: Area[] = [];
let known: Record<string, () => Promise<unknown>> = {};
/** The first page will ask for these areas: they come beside its code. Some can be asked for without their language. */
export const expectWords = (areas: Area[], ofLanguage: typeof known = {}) => {
  expected = areas;
  known = ofLanguage;
};

/** Fetches the texts of a language that is likely to be used next, without showing them yet. */
export const prepareTranslation = (code: string) => {
  const areas = wordsOf(code)?.then(language => Promise.all(expected.map(area => language.later[area]())));
  for (const one of [areas, known[code]?.()]) one?.catch(() => {}); // `loadTranslation` asks again and tells its caller
};

/** Makes this the language of the app; English where we do not speak it yet. */
export function loadTranslation(code: string): Promise<void> {
  locale = hasWords(code) ? code : 'en';
  return install();
}

/** What trading takes from login to withdrawal: a few kilobytes for every page that doesn't say what it needs. */
export const everydayAreas: Area[] = ['account', 'p2pTrading', 'p2pTradeRoom', 'wallet'];

/** The texts of these areas, from now on in every language that is chosen. To be awaited before a page that uses them. */
export function loadWords(...more: Area[]): Promise<void> {
  for (const area of more) areas.add(area);
  return install();
}

async function install(): Promise<void> {
  const code = locale;
  const wanted = [...areas];
  const language = await wordsOf(code);
  if (!language) return;
  const [words] = await Promise.all([Promise.all(wanted.map(area => language.later[area]())), preparePage(code)]);
  // Another language or area asked for meanwhile: what is loaded by now costs nothing a second time.
  if (code !== locale || wanted.length !== areas.size) return install();
  setTranslations(Object.assign({}, language.first, ...words));
  if (shown === code) return;
  shown = code;
  setPageLanguage(code);
  for (const listener of listeners) listener();
}

const subscribe = (listener: () => void) => {
  listeners.add(listener);
  return () => void listeners.delete(listener);
};

/**
 * The language whose texts are on screen. Texts are looked up while drawing, so the root of the app takes this as its
 * key: another language draws everything anew.
 */
export const useLanguage = () => useSyncExternalStore(subscribe, () => shown);
