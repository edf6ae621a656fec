/** The page comes with these words, in the language of its reader. */
const { looking = 'Looking for another way to our servers…', again = 'Retry' } =
  document.getElementById('first')?.dataset ?? {};

export const startingWords = () => ({ looking, retry: again });
