import type { Language } from './tables/table';
import { setTranslations } from './translate';
import type { Area } from './words';

type Languages = Record<string, () => Promise<Language<Area>>>;

let languages: Languages = {};
let locale = 'en';
const areas = new Set<Area>();

/**
 * Start-up hands the languages in, because their texts hold links and other pieces of the user interface, which itself
 * looks texts up here.
 */
export const setLanguages = (all: Languages) => {
  languages = all;
};

/** The languages that a user can choose. */
export const switchableLocales = () => Object.keys(languages);

/** Makes this the language of the app; English where we do not speak it yet. */
export function loadTranslation(code: string): Promise<void> {
  locale = code;
  return install();
}

/** The texts of these areas, from now on in every language that is chosen. To be awaited before a page that uses them. */
export function loadWords(...more: Area[]): Promise<void> {
  for (const area of more) areas.add(area);
  return install();
}

async function install(): Promise<void> {
  const code = locale;
  const wanted = [...areas];
  const language = await (languages[code] ?? languages.en)?.();
  if (!language) return;
  const words = await Promise.all(wanted.map(area => language.later[area]()));
  // Another language or area asked for meanwhile: what is loaded by now costs nothing a second time.
  if (code !== locale || wanted.length !== areas.size) return install();
  setTranslations(Object.assign({}, language.first, ...words));
}
