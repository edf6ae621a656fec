import type { Amount } from '@/core/amounts';
import type { TradeWithRole } from '@/features/p2p/trade-room/records';

/** The payer's ways: from the own wallet, by buying the coin first, or by sending it from outside. */
export type PaymentMethod = 'vantorix_coin_wallet' | 'buy_coin' | 'deposit_coin';

/**
 * A charge waits for its money while "pending" or "confirmed". From "pre_processing" on the money is there; "completed"
 * and "cancelled" are ends.
 */
export type ChargeStatus = 'pending' | 'confirmed' | 'pre_processing' | 'processing' | 'completed' | 'cancelled';

/** What a company outside asks for the coin of a charge. */
export interface BuyCoinPartner {
  name: string;
  logo_url: string | null;
  coin_amount: Amount;
  fiat_amount: Amount;
  fiat_currency: string;
}

/** What a shop, or anybody with an invoice, is to be paid. */
export interface MerchantCharge {
  id: number;
  ref: string;
  category: 'charge' | 'invoice';
  status: ChargeStatus;
  /** Null until the payer has chosen one. */
  payment_method: PaymentMethod | null;
  /** What the merchant gets. Codes are in lower case. */
  coin_currency: string;
  coin_amount: Amount;
  /** Set when the coin goes on to an address outside, on this network and for this fee. */
  coin_address?: string | null;
  coin_layer?: string | null;
  coin_withdrawal_fee?: Amount | null;
  /** What it is paid with; null for the charge's own coin. */
  payment_coin_currency: string | null;
  /** The amount in each coin that it can be paid with, swap fee included. */
  equivalent_coin_amounts?: Record<string, Amount>;
  equivalent_coin_amounts_recalculation_remaining_seconds?: number;
  /** What has come in for it so far, in the coin that it is paid with. It belongs to the payer until it is enough; what they spend of it is missing again. */
  received_coin_amount: Amount;
  /** What the payer's wallet gave for it, in the coin that it was paid with; null until it is paid. */
  coin_sent: Amount | null;
  /** Where the payer can send the coin, by coin and network: "usdt_tron"; by the coin alone if it has no networks. */
  deposit_addresses?: Record<string, string>;
  deadline_remaining_seconds: number;
  /** "fiat" when the price was set in money. */
  price_type: 'fiat' | 'coin';
  fiat_amount?: Amount | null;
  fiat_currency?: string | null;
  description?: string | null;
  created_at_timestamp: number;
  merchant_name: string;
  merchant_logo_url?: string | null;
  /** We have checked the business. */
  merchant_verified: boolean;
  /** The merchant's page to which the payer returns. */
  cancelled_or_completed_redirect_url?: string | null;
  payer_username: string | null;
  /** For somebody's first trade; null without an offer. */
  promo_cashback_coin_amount?: Amount | null;
  promo_cashback_coin_currency?: string | null;
  buy_coin_partners?: BuyCoinPartner[];
  /** The merchant's choice of ways to pay; every way when there is none. */
  preferred_payment_options?: PaymentMethod[];
  /** The last trade by which the payer buys the coin. */
  trade_with_role?: TradeWithRole | null;
  /** When the app heard of this, in ms since the epoch: seconds that are left count from here. */
  known_at?: number;
}

/** Why a charge could not be loaded. */
export interface LoadFailure {
  message: string;
  /** The servers have said no: asking again changes nothing. */
  isFinal: boolean;
}

/** Why a payment was refused, when the payer can do something about it. */
export interface PaymentRefusal {
  message?: string;
  /** The level at which this amount can be paid. */
  required_level?: number;
  /** How much anybody may pay at once, in USDT. */
  payment_quota_usdt?: Amount;
}

export interface PaymentChoice {
  payment_method: PaymentMethod;
  payment_coin_currency: string;
  /** Of a payment from the wallet: what the payer has confirmed. More is never taken. */
  payment_coin_amount?: Amount;
}
