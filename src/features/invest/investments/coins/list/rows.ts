/** What stands above the coins. In capitals: no code of a coin looks like that. */
const FIXED_ROWS = ['HERO', 'NOTICE', 'SEARCH_HEADER', 'ALT_COIN_HEADER'];

/** Of a coin, in pixels. */
export const ROW_HEIGHT = 64;

interface Listed {
  /** Null while nothing is known of them. */
  coins: string[] | null;
  hasFailed: boolean;
}

/** The rows of the page, from its title to the last coin. */
export function rowsOf({ coins, hasFailed }: Listed): string[] {
  if (coins?.length) return [...FIXED_ROWS, ...coins];
  if (hasFailed) return [...FIXED_ROWS, 'ALT_COIN_ERROR'];
  return [...FIXED_ROWS, coins ? 'ALT_COIN_EMPTY' : 'ALT_COIN_LOADING'];
}
