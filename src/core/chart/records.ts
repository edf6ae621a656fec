/** What a price did in one stretch of time. */
export interface PriceBar {
  /** When it began, in unix seconds. */
  time: number;
  open: number;
  high: number;
  low: number;
  close: number;
}

/** What the chart asks the exchange for: `symbol` is "BTC/USDT", `resolution` the length of a bar in minutes. */
export interface BarsQuery {
  symbol: string;
  resolution: number;
  /** Unix seconds. */
  from: number;
  to: number;
}
