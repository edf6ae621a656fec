/** So many signs of the largest size stand in one line of a phone. */
const FITTING = 18;

/** The one big number of a page. Longer ones take a smaller letter, so that they stay in one line. */
export const figureType = (text: string) => (text.length > FITTING ? 'h3' : 'd4');
