/** What a coin's card shows. */
export interface CoinCard {
  coin: string;
  displayPrice: string;
  displayedCurrencyName: string;
  /** In per cent; no number while it is unknown. */
  oneDayChange: number;
  chartData7Days: number[];
}
