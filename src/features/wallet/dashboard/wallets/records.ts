import type { Amount } from '@/core/amounts';

export type CurrencyType = 'coin' | 'fiat';

/** One row of the wallet list. */
export interface WalletListItem {
  /** Lower case. */
  currency: string;
  currencyName: string;
  currencyType: CurrencyType;
  balance: Amount;
  availableBalance: Amount;
  frozenBalance: Amount;
  /** What is owed, in USDT whatever the currency. */
  liabilityAmount?: Amount;
}

/** What one can do with a currency on the wallets page. */
export type WalletAction = 'deposit' | 'withdrawal' | 'history';

/** The currency and action that the main pane shows. */
export interface SideViewPayload {
  currency: string;
  actionType: WalletAction;
  currencyType: CurrencyType;
}
