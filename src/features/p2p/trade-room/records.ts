import type { Amount } from '@/core/market/records';
import type { FiatDeposit } from '@/features/wallet/fiat/deposit/records';
import type { OfferRecord, OfferType } from '../offers/records';

/** Where a trade stands. Only the exchange's servers move it. */
export type TradeStatus =
  /** Opened; the coin is not locked yet. */
  | 'awaiting'
  /** Ended before the coin was locked. */
  | 'aborted'
  /** The same two for a buyer who first deposits the money with the exchange. */
  | 'awaiting_fiat'
  | 'aborted_fiat'
  /** The coin is locked and the buyer has to pay. */
  | 'unpaid'
  /** Where a buyer first accepts the trade: accepted, or given up. */
  | 'picked'
  | 'unpicked'
  /** The buyer says that the money is sent; the seller checks it and releases the coin. */
  | 'paid'
  | 'disputed'
  | 'released'
  | 'cancelled'
  /** By the exchange: usually the time ran out. */
  | 'cancelled_automatically';

export type TradeRole = 'buyer' | 'seller';

/** What somebody can ask of a trade, by the server's names. */
export type TradeCommand =
  'mark_as_paid' | 'cancel' | 'pick' | 'unpick' | 'reopen' | 'release' | 'dispute' | 'try_start';

/** Where the money of a buyer is who said that it was sent, and now cancels. */
export type SourceOfMoney = 'not_sent' | 'returned';

export type RemindChannel = 'app' | 'phone';

export interface TradeRecord {
  id: number;
  /** Names the trade everywhere; unique. */
  ref: string;
  status: TradeStatus;
  /** Lower case; "vndk" and its like when money of the exchange's own wallet is traded. */
  coin_currency: string;
  currency: string;
  fiat_currency: string;

  coin_amount: Amount;
  fiat_amount: Amount;
  seller_sending_coin_amount: Amount;
  seller_sending_coin_amount_with_deposit_fee?: Amount;
  seller_sending_coin_amount_without_tax?: Amount;
  buyer_receiving_coin_amount: Amount;
  /** Withheld as tax. */
  tds_deduction_coin_amount?: Amount;
  tds_deduction_fiat_amount?: Amount;

  /** What the person does who took the offer; the other one wrote it. */
  taker_side: OfferType;
  /** The offer as it was when the trade opened. */
  offer_data: OfferRecord;
  seller_username: string;
  buyer_username: string;
  is_seller_banned?: boolean;
  /** One of the two can't go on: the buyer must not pay, and is told no account. */
  is_payment_stopped?: boolean;
  /** Its buyer has brought it back, which is for those who have paid already. */
  is_reopened?: boolean;

  /** Seconds that were left when the server answered; `paymentDeadline` says until when that is. */
  payment_seconds_to_deadline?: Amount;
  /** The buyer first accepts the trade, within `picking_seconds_to_deadline`. */
  enable_picking_checkpoint?: boolean;
  picking_seconds_to_deadline?: Amount;
  created_at: string;
  /** When the buyer said that the money is sent: "2026/03/01 09:30:00 +0000". */
  paid_at?: string | null;
  /** How long ago that was when the server answered: a device's clock can be wrong. */
  seconds_since_paid?: number;
  released_at?: string | null;

  /** A code or a list of them; "invalid_recipient" is one. */
  cancel_reason?: string | string[] | null;
  /** What a dispute ended with: nobody writes in the trade any more. */
  completed_from_dispute_status?: string | boolean | null;
  remaining_reminds?: Record<RemindChannel, number>;
  /** The reader has reported the other one. */
  is_reported?: boolean;
  is_followed?: boolean;

  gift_card_type?: string | null;
  /** The buyer gets this on top for paying out somebody's withdrawal. */
  supported_fiat_point?: Amount;
  payment_receipt_details?: { proof_url?: string } | null;
  use_fiat_deposit?: boolean;
  is_fiat_token_trade?: boolean;

  /** The merchant's charge that this trade pays. */
  tradable_ref?: string | null;
  /** What the trade was opened for. */
  source?: string | null;
  source_data?: TradeSourceData | null;
  should_continue_to_buy_after_release_fiat_token?: boolean;

  /** What the partner said about the reader. */
  feedback?: ReceivedFeedback | null;
}

interface TradeSourceData {
  /** The bank that the taker wanted to pay from. */
  from_bank_name?: string;
  order_type?: string;
  coin_currency?: string;
  destination_coin?: string;
  limit_price?: Amount;
  source_amount?: Amount;
  payable_id?: number | string;
  payable_type?: string;
}

/** A trade as one of its two people sees it. */
export interface TradeWithRole {
  role: TradeRole;
  trade: TradeRecord;
  /** The same as `trade.ref`. */
  ref?: string;
  /** When the app asked for this, or was told, in ms since the epoch: seconds that are left count from here. */
  known_at?: number;
  /** Counts up with each question and each piece of news: of two states of a trade the higher one is newer. */
  moment?: number;
  partner: { username: string };
  payment_method: string;
  /** Where the buyer pays. */
  payment_details?: PaymentDetails | null;
  /** What the buyer writes on the transfer. */
  banking_memo?: string;
  /** The seller's bank reports the payment, and the coin is then released by itself. */
  releases_itself?: boolean;
  /** The payment, as the seller's bank has reported it. */
  payment_arrival?: PaymentArrival | null;
  /** What has reached a seller's linked account and may be the payment: the seller decides. */
  similar_vtxes?: SimilarTransaction[];

  can_be_picked?: boolean;
  use_fiat_deposit?: boolean;
  /** The payment needs no proof. */
  fiat_applicable?: boolean;
  fiat_deposit?: (FiatDeposit & { recoverable?: boolean }) | null;
  /** The withdrawal from the money wallet that this trade carries out. */
  fiat_token_withdrawal?: { id: number; status: string; user_id: number } | null;
  fiat_withdrawal_details?: TradeFiatWithdrawal | null;

  investment_ref?: string | null;
  /** Where the seller sends a coin that is not in the wallet yet. */
  coin_deposit_address?: string | null;
  /** The network of that address, which alone does not tell: several networks share one form. */
  coin_deposit_layer?: string | null;
  coin_currency?: string;
  /** Where the buyer's coin goes, when not into the wallet. */
  coin_withdrawal_address?: string | null;
  coin_withdrawal_layer?: string | null;
  coin_withdrawal?: CoinDelivery | null;
}

export interface SimilarTransaction {
  amount: Amount;
  /** The bank's word: it need not be the money that was agreed. */
  currency: string;
  /** What stood on the transfer. */
  description: string;
  /** Unix seconds. */
  arrived_at_timestamp?: number;
  /** Only the seller is told. */
  sender_name?: string;
  /** It came from an account in another name than the buyer's. Only the seller is told. */
  is_other_sender?: boolean;
}

export interface PaymentArrival extends SimilarTransaction {
  /** Until the coin is released by itself; nothing when the seller has to do it. */
  seconds_to_release?: number | null;
}

/** By the names of the country's bank fields: "bank_name", "bank_account_number" … */
export type PaymentDetails = Record<string, string | undefined>;

export interface TradeFiatWithdrawal {
  id?: number;
  /** "delivered", "cancelled", "error" and others. */
  status?: string;
  /** Of the trade. */
  ref?: string;
  [field: string]: unknown;
}

/** How the coin leaves the trade when it does not stay in the buyer's wallet. */
interface CoinDelivery {
  status?: 'scheduled' | 'processed' | (string & {});
  /** To an address outside … */
  external?: boolean;
  /** … or to another user of the exchange. */
  internal?: boolean;
  has_operation?: boolean;
  coin_address?: string;
  coin_currency?: string;
  coin_layer?: string;
  seconds_to_scheduled?: number;
}

/** One line of a chat, in a trade or between two users. */
export interface TradeMessage {
  id?: number;
  trade_ref?: string;
  /** Who wrote it. */
  user_id: number;
  sender_name: string;
  content?: string;
  /** Shown instead of `content`. It comes from others: clean it before it is drawn. */
  content_html?: string;
  attachment?: string | null;
  attachment_thumb_url?: string;
  attachment_full_url?: string;
  is_moderator?: boolean;
  maker_auto_reply_message?: boolean;
  created_at: string;
  /** The same in unix seconds. */
  created_at_timestamp: number;
}

/** What somebody writes: a text, or a picture that is uploaded already. */
export type Written = { content: string } | { file_url: string };
/** The same for the chat of a trade. */
export type OwnMessage = Written & { trade_ref: string };

export const scores = ['positive', 'neutral', 'negative'] as const;
export type FeedbackScore = (typeof scores)[number];

/** What the reader said about the partner. */
export interface TradeFeedback {
  score: FeedbackScore;
  feedback_content?: string;
  /** Whether others may read it yet. */
  status?: 'pending' | 'approved' | 'rejected';
}

interface ReceivedFeedback {
  score?: FeedbackScore | '' | null;
  message?: string;
  feedback_content?: string;
}
