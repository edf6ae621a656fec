import { directionOf } from './directionOf';

let rightToLeft: typeof import('./rightToLeft.web') | undefined;

/** Fetches what pages in this language need beside its words. To be awaited before it is set. */
export async function preparePage(code: string) {
  if (directionOf(code) === 'rtl') rightToLeft ??= await import('./rightToLeft.web');
}

/** Tells the browser which language the page speaks: voices, translators and the way it is laid out go by it. */
export const setPageLanguage = (code: string) => {
  const { documentElement: page } = document;
  page.lang = code;
  page.dir = directionOf(code);
  rightToLeft?.turnPages(page.dir === 'rtl');
};
