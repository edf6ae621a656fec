import { randomInt } from 'node:crypto';

const LETTERS = 'ABCDEFGHJKLMNPQRSTUVWXYZ23456789';

/**
 * What opens something for whoever knows it: a session, a link in a mail, a file. It never comes from the chance that
 * repeats itself: who has seen some of that can work out what comes next.
 */
export const secretCode = (length: number, letters = LETTERS) =>
  Array.from({ length }, () => letters[randomInt(letters.length)]).join('');

/** Six digits, for people to type. */
export const secretDigits = () => String(randomInt(100_000, 1_000_000));
