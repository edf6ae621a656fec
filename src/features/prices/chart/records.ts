/** What a price did in one stretch of time. */
export interface PriceBar {
  /** When it began, in unix seconds. */
  time: number;
  open: number;
  high: number;
  low: number;
  close: number;
}

/** What a price chart shows, and how. */
export interface ChartSettings {
  /** Upper-case codes: how many `toCoin` one `fromCoin` costs. */
  fromCoin: string;
  toCoin: string;
  /** Prices are shown in steps of one part of this: 100 gives two decimals. */
  priceScale: number;
  /** With buttons for the length of a bar. */
  showToolbar: boolean;
  isDark: boolean;
}

export const decimalsOf = (priceScale: number) => Math.round(Math.log10(priceScale));

/** What the chart stands on where it has a page to itself. */
export const chartBackground = (isDark: boolean) => (isDark ? '#222222' : '#FFFFFF');
