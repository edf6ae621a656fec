/** Rows of the home page's list before somebody asks for all. */
export const SLICED_COIN_NUMBER = 10;

/** Of these, so many are in the first window of a phone. */
export const FIRST_COIN_NUMBER = 6;
