import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import type { TradeWithRole } from '@/features/p2p/trade-room/records';

/**
 * "awaiting" until the wallet covers the user's own part, "starting" while the coins are bought, then "started". All
 * others are ends: only a "stopped" one ever held coins.
 */
export type InvestmentStatus = 'awaiting' | 'starting' | 'started' | 'stopped' | 'aborted' | 'rejected';

/** Two tabs of the list: what is under way, and what is over. */
export type InvestmentGroup = 'open' | 'finalized';

export type RiskLevel = 'low' | 'medium' | 'high';

/** Coins bought with the counter coin, in the hope that they rise. With leverage 2 half of the price is lent. */
export interface InvestmentRecord {
  id: number;
  ref: string;
  status: InvestmentStatus;
  /** Lower case, like every code here. */
  base_coin: string;
  counter_coin: string;
  margin_leverage: 1 | 2;
  /** What the coins cost, the loan included. */
  open_counter_amount: Amount;
  /** How many coins it is; until they are bought, about how many. */
  base_amount: Amount;
  /** What the exchange gets back when it closes: the loan. */
  zorv_close_counter_amount: Amount;
  /** Below zero for a loss. Of a closed investment it is what was really won or lost. */
  current_profit: Amount;
  /** Where the missing money can be sent; empty until there is an address. */
  deposit_address: string;
  /** The network of that address, which alone does not tell. */
  deposit_address_type: string;
  /** Until an investment without money is given up. */
  deposit_seconds_to_deadline: number;
  /** The trade by which the user buys the missing money. */
  trade_with_role: TradeWithRole | null;
  /** Only with a loan. */
  liquidity_risk_level: RiskLevel | null;
  /** Profit in percent of the user's own part, at which the exchange closes it; a loss is below zero. */
  auto_close_upper_pnl_percentage: number | null;
  auto_close_lower_pnl_percentage: number | null;
  /** Why it never started: "by_user", "by_timeout_deposit" and others. */
  status_explanation: string | null;
  /** Unix seconds; 0 until then. */
  started_at_timestamp: number;
  stopped_at_timestamp: number;
  /** When the app heard of this, in ms since the epoch: seconds that are left count from here. */
  known_at?: number;
}

export interface InvestmentPage {
  investments: InvestmentRecord[];
  meta: PagingMeta;
}

/** What the form wants to open. */
export interface PendingInvestment {
  baseCoin: string;
  /** The user's own part. With leverage 2 the exchange lends the same again. */
  counterAmount: string;
  /** The coins that the form showed for it, the loan included. */
  baseAmount: string;
  marginLeverage: 1 | 2;
}

/** The limits at which an investment is closed by itself; null is none. */
export interface AutoCloseRequest {
  auto_close_upper_pnl_percentage: number | null;
  auto_close_lower_pnl_percentage: number | null;
}
