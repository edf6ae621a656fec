const RIGHT_TO_LEFT = ['fa'];

/** Which way a language is read. */
export const directionOf = (language: string) => (RIGHT_TO_LEFT.includes(language) ? 'rtl' : 'ltr');
