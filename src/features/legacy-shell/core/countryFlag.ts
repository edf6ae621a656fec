const FIRST_LETTER = 'A'.charCodeAt(0);
const FIRST_SIGN = 0x1f1e6;

/** The flag of a country as text; nothing for what is no country's code. */
export const countryFlag = (code: string | null | undefined): string =>
  /^[a-z]{2}$/i.test(code ?? '')
    ? [...(code as string).toUpperCase()]
        .map(letter => String.fromCodePoint(FIRST_SIGN + letter.charCodeAt(0) - FIRST_LETTER))
        .join('')
    : '';
