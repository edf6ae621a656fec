import { directionOf } from './directionOf';

const TALL = ['fa', 'km', 'lo', 'th'];

let rightToLeft: typeof import('./rightToLeft.web') | undefined;
let isTall = false;

/** Fetches what pages in this language need beside its words. To be awaited before it is set. */
export async function preparePage(code: string) {
  if (directionOf(code) === 'rtl') rightToLeft ??= await import('./rightToLeft.web');
  if (isTall || !TALL.includes(code)) return;
  const { showTallLetters } = await import('./tallLetters.web');
  showTallLetters();
  isTall = true;
}

/** Tells the browser which language the page speaks: voices, translators and the way it is laid out go by it. */
export const setPageLanguage = (code: string) => {
  const { documentElement: page } = document;
  page.lang = code;
  page.dir = directionOf(code);
  rightToLeft?.turnPages(page.dir === 'rtl');
};
