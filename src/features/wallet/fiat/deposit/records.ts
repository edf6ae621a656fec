import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** Only the server moves a deposit from one to the next. */
export type FiatDepositStatus =
  | 'pending'
  | 'ready'
  | 'informed'
  | 'verifying'
  | 'ownership_verifying'
  | 'locked'
  | 'locked_due_to_unverified_ownership'
  | 'processed'
  | 'cancelled'
  | 'illegal'
  | 'refunding'
  | 'refunded'
  | 'awaiting'
  | 'reflect_data_pending';

/** A deposit that stands so takes the proof of its payment. */
export const PROVABLE: FiatDepositStatus[] = ['ready', 'informed', 'verifying'];

/** Money on its way into the wallet, by a payment outside the app. */
export interface FiatDeposit {
  id: number;
  ref: string;
  status: FiatDepositStatus;
  currency: string;
  /** Exactly what has to be paid. */
  fiat_amount: Amount;
  /** What reached the wallet, or what goes back; nothing before that is known. */
  settled_amount?: Amount;
  /** What the transfer has to say; some countries need nothing. */
  memo?: string | null;
  /** Where the user said that they pay from. */
  from_bank_name?: string;
  /** "gtcollection" is paid on the page of a partner. */
  payment_mode: 'local_bank' | 'gtcollection' | (string & {});
  payment_url?: string;
  payment_instruction?: string;
  /** The account that receives it. Names that begin with "appendix_" are not for the user. */
  fiat_deposit_details: Record<string, string>;
  /** For the camera of a banking app. */
  qr_code?: string;
  money_sent: boolean;
  cancellable: boolean;
  has_appendix: boolean;
  required_appendix_fields?: string[];
  /** The proof that was sent so far. */
  appendix?: Appendix;
  /** Its page is where the user goes on, instead of ordering another. */
  allow_create_new_deposit?: boolean;
  /** What the money is for; nothing when it is for the wallet. */
  source?: 'quick_trade' | 'instant_trade' | 'swap' | 'vantorix_express' | (string & {});
  source_data?: DepositPurpose;
  /** Unix seconds. */
  created_at_timestamp: number;
  processed_at_timestamp?: number;
  status_explanation?: string;
  /** Where the user's own bank asks them to approve the payment. */
  payment_authorization_url?: string;
}

/** The trade or the swap that a deposit pays for. */
export interface DepositPurpose {
  trade_type?: 'buy' | 'sell';
  coin_currency?: string;
  source_coin?: string;
  destination_coin?: string;
  source_amount?: Amount;
  destination_amount?: Amount;
  investment_id?: number;
  /** The merchant's charge that the coin is bought for. */
  tradable_ref?: string;
  payable_id?: number;
  payable_type?: string;
  order_type?: string;
  limit_price?: Amount;
}

/** How a deposit was paid, by the names of its fields. */
export interface Appendix {
  pay_via?: string;
  bank_account_number?: string;
  bank_account_name?: string;
  sending_account_number?: string;
  sending_phone_number?: string;
  /** The address of the uploaded picture. */
  payment_receipt?: string;
  [field: string]: string | undefined;
}

/** In the address of a deposit that stands in the way of another one: its page says so. */
export const UNFINISHED = 'unfinished';

/** A deposit as the server is asked for it. */
export interface FiatDepositForm {
  /** Lower case. */
  currency: string;
  /** With the fee. */
  fiat_amount: Amount;
  payment_method: string;
  from_bank_name?: string;
  /** The user's own account that it comes from; "" for none. */
  bank_account_id?: number | '';
  /** The trade or swap that is waiting for the money, and what it is about: both come back with the deposit. */
  source?: 'quick_trade' | 'instant_trade' | 'swap' | 'vantorix_express';
  sourceData?: Record<string, unknown>;
}

/** Newest first. */
export interface FiatDepositPage {
  fiat_deposits: FiatDeposit[];
  meta: PagingMeta;
}

/** An account of the user at another bank, from which they pay their deposits. */
export interface BankAccount {
  id: number;
  country_code: string;
  bank_name: string;
  bank_account_number: string;
  bank_account_name?: string;
}

/** Something to know about a deposit, in words. */
export interface DepositNotice {
  type: 'warning';
  message: string;
}

/** Whoever has said that they paid isn't asked to pay again, even before the servers begin to look for the money. */
export const standingOfDeposit = <Status extends string>(deposit: { status: Status; money_sent?: boolean }) =>
  deposit.status === 'ready' && deposit.money_sent ? 'informed' : deposit.status;

/** Whether the user has told something of what the proof has to say. */
export const checkAppendixSubmitted = (deposit?: FiatDeposit | null) =>
  Boolean(deposit?.required_appendix_fields?.some(name => deposit.appendix?.[name]));

/** What reached the wallet or goes back; what has to be paid, as long as that isn't known. */
export const arrivingOf = ({ fiat_amount, settled_amount }: Pick<FiatDeposit, 'fiat_amount' | 'settled_amount'>) =>
  settled_amount ?? fiat_amount;
