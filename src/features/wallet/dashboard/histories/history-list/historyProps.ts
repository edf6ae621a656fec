import type { CurrencyType } from '../../wallets/records';

/** What each history is given. */
export interface HistoryProps {
  /** The code of the wallet: a coin, or the user's money. */
  coinCurrency: string;
  currencyType: CurrencyType;
}
