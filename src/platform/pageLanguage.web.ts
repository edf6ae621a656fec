const RIGHT_TO_LEFT = ['fa'];

export const directionOf = (code: string) => (RIGHT_TO_LEFT.includes(code) ? 'rtl' : 'ltr');

/** Tells the browser which language the page speaks: voices, translators and the way it is laid out go by it. */
export const setPageLanguage = (code: string) => {
  const { documentElement: page } = document;
  page.lang = code;
  page.dir = directionOf(code);
};
