/** The phone's screens that a search result can open. */
export const ResultScreenName = {
  DISCOVER_SCREEN: 'DISCOVER_SCREEN',
  P2P_LANDING_SCREEN: 'P2P_LANDING_SCREEN',
  VANTORIX_EXPRESS_HOME_SCREEN: 'VANTORIX_EXPRESS_HOME_SCREEN',
  SWAP_SCREEN: 'SWAP_SCREEN',
} as const;
export type ResultScreenName = keyof typeof ResultScreenName;
