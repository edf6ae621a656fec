import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** The first four run; "awaiting" ones can be paid out by another user. */
export type FiatWithdrawalStatus =
  'awaiting_unconfirmed' | 'awaiting' | 'processing' | 'pending' | 'delivered' | 'cancelled' | 'error';

/** Where somebody's money is paid out to: the fields that their bank needs. */
export interface WithdrawalDetails {
  payment_method?: string;
  bank_name?: string;
  bank_account_name?: string;
  bank_account_number?: string;
  [field: string]: string | undefined;
}

/** A country's money on its way from the wallet to the user's bank. */
export interface FiatWithdrawal {
  id: number;
  user_id: number;
  currency: string;
  status: FiatWithdrawalStatus;
  /** What leaves the wallet. */
  fiat_amount: Amount;
  /** What the exchange keeps of it; absent where that is nothing. */
  fee?: Amount;
  withdrawal_type: string;
  withdrawal_details: WithdrawalDetails;
  /** Unix seconds. */
  created_at_timestamp: number;
  /** When it was over, one way or the other. */
  processed_at_timestamp?: number;
  status_explanation?: string;
  cancellable: boolean;
  /** While it waits for its user's word. */
  action_confirmation_id?: number | null;
  /** Large amounts are paid out in parts. */
  sub_payments?: SubPayment[];
  /** The trade in which another user pays it out. */
  trade_ref?: string;
}

export interface SubPayment {
  id: number;
  amount: Amount;
  status: FiatWithdrawalStatus;
}

/** A bank account that the user may be paid out to, once it is "active". */
export interface FiatWithdrawalDetail {
  id: number;
  status: 'unconfirmed' | 'active' | (string & {});
  details: WithdrawalDetails;
  /** While it is "unconfirmed". */
  action_confirmation_id?: number;
}

/** A withdrawal as the server is asked for it. */
export interface FiatWithdrawalRequest {
  currency: string;
  fiat_amount: Amount;
  withdrawal_type: string;
  fiat_withdrawal_detail_id: number;
}

/** Newest first. */
export interface FiatWithdrawalPage {
  fiat_withdrawals: FiatWithdrawal[];
  meta: PagingMeta;
}
export interface FiatWithdrawalDetailPage {
  fiat_withdrawal_details: FiatWithdrawalDetail[];
  meta: PagingMeta;
}
