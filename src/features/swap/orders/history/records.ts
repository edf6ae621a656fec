export interface SwapHistoryFilters {
  /** The value of a `SwapPairOption`; without it every order counts. */
  pair?: string;
}

export interface SwapPairOption {
  /** "BTC/USDT" */
  label: string;
  /** "btc_usdt" */
  value: string;
}
