import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import type { ListedSwapOrder, SwapTabStatus } from '@/core/market/records';

/** Only the server moves an order from one to the next. */
export type SwapOrderStatus =
  | 'pending'
  | 'placing'
  | 'executing'
  | 'filled'
  | 'partial_filled'
  | 'rejected'
  | 'stopping'
  | 'verifying'
  | 'cancelled';

/** One currency for another, at the market's price or at the user's own; in the order books or through the pools. */
export interface SwapOrder extends ListedSwapOrder {
  /** Of orders through the pools. */
  id?: number;
  status: SwapOrderStatus;
  order_type: 'market' | 'limit';
  /** Lower case: a coin, or money under its own code ("vnd"). */
  source_coin: string;
  destination_coin: string;
  source_amount: Amount;
  /** Absent until it is known. */
  destination_amount?: Amount | null;
  /** What was exchanged so far, in the source coin. */
  filled_amount: Amount;
  /** In the pair's counter coin for one base coin. */
  limit_price?: Amount | null;
  /** 0 until then. */
  filled_at_timestamp: number;
  destination_fee_amount?: Amount | null;
  destination_amount_after_fee?: Amount | null;
  /** The key of a text: why it was rejected or cancelled. */
  status_explanation?: string | null;
  /** What each step on the way cost. */
  fees_info?: { amount: Amount; token: string }[];
  executed_price?: Amount | null;
  executed_price_after_fee?: Amount | null;
  /** The tax that India keeps. */
  tds_deduction_amount?: Amount | null;
  tds_deduction_currency?: string | null;
  /** Through the pools: with the type "limit" it waits there for its price. */
  is_amm_order?: boolean;
  is_inactive?: boolean;
  /** Placed from the market of people. */
  is_quick_trade?: boolean;
  source?: 'vantorix_express' | (string & {}) | null;
  cashback_amount?: Amount | null;
  /** It was swapped for a position in a pool, and went there from the wallet. */
  amm_position_ref?: string | null;
}

/** Which orders the server is asked for; the coins name a pair. */
export interface SwapOrderQuery {
  tab_status: SwapTabStatus;
  page?: number;
  per_page?: number;
  source_coin?: string;
  destination_coin?: string;
}

/** Newest first. */
export interface SwapOrderPage {
  swap_orders: SwapOrder[];
  meta: PagingMeta;
}

/** A swap in the order books, as the server is asked for it. */
export interface InstantOrderRequest {
  order_type: 'market' | 'limit';
  source_coin: string;
  destination_coin: string;
  source_amount: Amount;
  limit_price?: Amount;
  /** What the user was told they get. An order at the market's price brings that, but for the slippage, or nothing is swapped. */
  estimated_destination_amount?: Amount;
  /** A fraction: 0.005 is half a per cent. */
  slippage_tolerance?: Amount;
}

/** A swap through the pools at their price. */
export interface AmmOrderRequest {
  source_coin: string;
  destination_coin: string;
  source_amount: Amount;
  estimated_destination_amount: Amount;
  estimated_swap_route?: unknown;
  estimated_price_impact?: Amount | null;
  slippage_tolerance?: Amount;
  swap_route_info?: unknown;
  voucher_code?: string | null;
  source?: 'vantorix_express';
}

/** A swap that waits in the pools for the user's price. */
export interface AmmLimitOrderRequest {
  source_coin: string;
  destination_coin: string;
  source_amount: Amount;
  limit_price: Amount;
  estimated_destination_amount: Amount;
  voucher_code?: string | null;
}
