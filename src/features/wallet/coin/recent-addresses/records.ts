/** Somewhere the user sent coins lately. */
export interface RecentCoinAddress {
  address: string;
  coin_currency: string;
}
