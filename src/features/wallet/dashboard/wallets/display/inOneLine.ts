/** An amount with its unit in one piece: where there is no room, it moves to the next line as a whole. */
export const inOneLine = (amount: string) => amount.replaceAll(' ', '\u00a0');
