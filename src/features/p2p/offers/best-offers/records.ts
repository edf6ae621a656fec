import type { Amount } from '@/core/market/records';
import type { OfferType } from '../records';

/** For what the best offers are looked up. */
export interface BestOffersCriteria {
  /** The owners' side: who wants to buy looks for "sell". */
  offerType: OfferType;
  coinCurrency: string;
  amount: Amount;
  /** The money that `amount` is in; without it, the coin. */
  currency?: string;
  countryCode?: string;
  paymentMethods?: string[];
  giftCardTypes?: string[];
  /** False for offers of people who are there now. */
  offline?: boolean;
}

/** An order that the liquidity pools carry out, as the server takes it. */
export interface AmmQuickTradeParams {
  source_coin: string;
  destination_coin: string;
  source_amount: Amount;
  estimated_destination_amount: Amount;
  /** How the estimate was worked out, as for a swap. */
  estimated_swap_route?: unknown;
  swap_route_info?: unknown;
  estimated_price_impact?: number | null;
  /** How much less it may become on the way: 0.005 is 0.5 %. */
  slippage_tolerance?: number;
  investment_id?: number | string;
  payable_type?: string;
  payable_id?: number | string;
  payable_info?: Record<string, unknown>;
  /** "vantorix_express" and the like: where it was started. */
  source?: string;
}

/** Money that is paid in so that an offer can be paid with it, as the server takes it. */
export interface QuickTradeFiatDeposit {
  currency: string;
  fiat_amount: Amount;
  source: 'quick_trade' | 'instant_trade';
  sourceData: Record<string, unknown>;
  from_bank_name?: string;
  payment_method?: string;
}
