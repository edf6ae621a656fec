/** The phone's screens that a search result can open. */
export const ResultScreenName = {
  DISCOVER_SCREEN: 'DISCOVER_SCREEN',
  P2P_LANDING_SCREEN: 'P2P_LANDING_SCREEN',
  VANTORIX_EXPRESS_HOME_SCREEN: 'VANTORIX_EXPRESS_HOME_SCREEN',
  SWAP_SCREEN: 'SWAP_SCREEN',
} as const;
export type ResultScreenName = keyof typeof ResultScreenName;

/** A coin of the market. What is not known is absent. */
export interface P2PMatchedCoin {
  /** Of one coin, in the country's money. */
  price?: number;
  /** Within a day, in percent. */
  oneDayChange?: number;
}

/** The price of a swap that nobody has asked for yet. */
export const NOT_PRICED = -1;

/** One coin into another. */
export interface SwapMatchedCoin {
  coin: string;
  desCoin: string;
  /** "BTC/USDT" */
  coinPair: string;
  /** What one `coin` brings in `desCoin`; absent where the market gives no price. */
  price?: number;
  oneDayChange?: number;
}

/** What was found, in the order in which it is shown, and what is known of each. */
export interface Matches<Match> {
  matchedCoins: string[];
  matchedCoinMapping: Record<string, Match>;
}
