import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** How coins leave a wallet, by the server's names. */
export const WITHDRAWAL_TYPE = {
  withdrawToWallet: 'withdraw_to_wallet',
  donateToUsername: 'donate_to_username',
  donateToPhoneNumber: 'donate_to_phone_number',
  luckyMoney: 'lucky_money',
  createVoucher: 'create_voucher',
} as const;

export type WithdrawalType = (typeof WITHDRAWAL_TYPE)[keyof typeof WITHDRAWAL_TYPE] | 'derivative_withdrawal';

/** Coins to an address, to another user or into a voucher, as the server is asked for it. Forms send their other values along. */
export interface CoinWithdrawalRequest {
  withdrawal_type: WithdrawalType;
  /** Lower case. */
  coin_currency: string;
  /** What the receiver gets: the fee comes on top. */
  coin_amount: Amount;
  withdrawal_fee: Amount;
  coin_address?: string;
  destination_tag?: string;
  receiver_username?: string;
  /** The network. */
  coin_layer?: string;
  /** The same, as the form chose it. */
  selected_coin_layer?: string;
  /** The partner that holds the user's derivatives account. */
  external_exchange?: string;
}

/** Coins for whom we may not know yet: they wait until somebody claims them. */
export interface CoinGiftRequest {
  withdrawal_type: 'donate_to_phone_number' | 'lucky_money';
  coin_currency: string;
  coin_amount: Amount;
  withdrawal_fee: Amount;
  message?: string;
  receiver_phone_number?: string;
  receiver_email?: string;
  receiver_username?: string;
}

/** What the two kinds have in common, once they exist. */
interface SentCoin {
  id: number;
  coin_currency: string;
  coin_amount: Amount;
  withdrawal_fee: Amount;
  status: string;
  /** Unix seconds. */
  created_at_timestamp: number;
  /** When it was over, one way or the other. */
  processed_at_timestamp?: number;
  /** While it waits for its user's word. */
  action_confirmation_id?: number;
}

/** A coin on its way out, or gone. */
export interface CoinWithdrawal extends SentCoin {
  withdrawal_type: Exclude<WithdrawalType, CoinGiftRequest['withdrawal_type']>;
  /** "unconfirmed", "pending", "processing" (sent, and being confirmed by the network), "approved"; "cancelled", "error". */
  status: 'unconfirmed' | 'pending' | 'processing' | 'approved' | 'cancelled' | 'error' | (string & {});
  coin_address?: string;
  destination_tag?: string;
  receiver_username?: string;
  coin_layer?: string;
  tx_hash?: string;
}

/** A gift: its coins come back when nobody claims them. */
export interface CoinGift extends SentCoin {
  withdrawal_type: CoinGiftRequest['withdrawal_type'];
  status: 'unconfirmed' | 'pending' | 'received' | 'cancelled' | 'expired' | (string & {});
  receiver_phone_number?: string;
  receiver_email?: string;
  receiver_username?: string;
  message?: string;
}

/** The card that comes with lucky money. */
export interface LuckyGift {
  lucky_words_title: string;
  lucky_words_content: string;
  /** Names the picture, and begins with "#". */
  gift_supply_name: string;
  /** "pending" until the gift is confirmed. */
  status: string;
}

export interface CoinGiftAnswer {
  lucky_gift: LuckyGift | null;
  action_confirmation_id: number | null;
}

/** Newest first. */
export interface CoinWithdrawalPage {
  coin_withdrawals: CoinWithdrawal[];
  meta: PagingMeta;
}
export interface CoinGiftPage {
  coin_gifts: CoinGift[];
  meta: PagingMeta;
}

/** Each network's busy coins. */
export type NetworkCongestion = Record<string, string[]>;

/** Who has a username; nobody when it is null. */
export interface ReceiverAnswer {
  username: string | null;
}
