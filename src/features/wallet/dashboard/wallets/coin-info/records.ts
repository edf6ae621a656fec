export interface CoinInfoRecord {
  name: string;
  /** Lower case. */
  currency: string;
}
