import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** Something that changed a balance. */
export interface CoinTransaction {
  /** Grows with time. */
  id: number;
  /** "transaction_<kind>_operation": what it was, and the key of its name. */
  details_key: string;
  /** The order, position or investment behind it; of a coin withdrawal its id. */
  ref?: string | number | null;
  trade_ref?: string | null;
  /** Above zero when the balance grew. */
  amount: Amount;
  /** Unix seconds. */
  created_at_timestamp: number;
  /** For a payment to or by a merchant. */
  merchant_charge_info?: { is_payer: boolean };
  /** Set by the app on one that has just arrived. */
  animateClass?: string;
}

export interface TransactionsMeta extends PagingMeta {
  /** Where one hears of what comes after this page. */
  pusher_channel?: string;
}

/** One page of a wallet's changes, newest first, under the name of its kind of money. */
export interface TransactionPage {
  coin_transactions?: CoinTransaction[];
  fiat_transactions?: CoinTransaction[];
  meta: TransactionsMeta;
}
