import type { Amount } from '@/core/amounts';

interface Account {
  /** Whose money it is. */
  user_id: number;
  /** Lower case: "btc", "vnd". */
  currency: string;
  balance: Amount;
  /** What can be spent or withdrawn now. */
  available_balance: Amount;
  /** What waits, in a trade for example. It is part of `balance`. */
  frozen_balance: Amount;
  /** What is owed, in USDT whatever the currency. */
  liability_amount?: Amount;
  /** What price moves of the last 24 hours brought or took. */
  one_day_pnl_in_usd?: Amount;
  /** The part of `frozen_balance` that the wallet page leaves out, where the exchange hides it. */
  hidden_frozen_balance?: Amount;
}

export interface CoinAccount extends Account {
  type: 'coin';
  coin_currency: string;
  /** Where one hears of deposits to its addresses. */
  coin_address_channel?: string;
  address_with_type_arr: DepositAddress[];
}

export interface DepositAddress {
  /** The network that the address belongs to. */
  type: string;
  address: string;
  message?: string;
}

export interface FiatAccount extends Account {
  type: 'fiat';
}

export type AnyAccount = CoinAccount | FiatAccount;

/** How much of a coin the user may still send today, in money that is named here. */
export interface DailyRemainingQuota {
  coin_currency: string;
  currency: string;
  amount: Amount;
}

/** One user's accounts, by currency. */
export type AccountInfo = Record<string, { account: AnyAccount } | undefined>;
