/** Rows of the home page's list before somebody asks for all. */
export const SLICED_COIN_NUMBER = 10;
