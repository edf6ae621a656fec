import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** What somebody can do with a coin in the pool, in the order in which it is offered. */
export const LENDING_TYPES = ['supply', 'borrow', 'withdraw', 'repay'] as const;
export type LendingType = (typeof LENDING_TYPES)[number];

/** One coin of the pool. Rates are parts of one a year, amounts are in the coin. */
export interface LendingReserve {
  /** Lower case. */
  currency: string;
  name: string;
  /** This part of what somebody supplied can be borrowed against. */
  loan_to_value_ratio: Amount;
  /** Owing this part of the collateral's value, somebody is warned. */
  alert_margin_call_ratio: Amount;
  /** Owing this part of it, their collateral is sold. */
  liquidation_threshold: Amount;
  supply_apy: Amount;
  /** Compounds every second. */
  borrow_apy: Amount;
  /** Up to here interest is in the amounts, in Unix seconds. */
  updated_at_timestamp: number;
  /** What can be borrowed or withdrawn now. */
  available_liquidity: Amount;
  total_borrowed: Amount;
  /** The most that the pool takes, with what is lent out. */
  supply_limit: Amount;
}

export type LendingReserves = Record<string, LendingReserve | undefined>;

export interface LendingDeposit {
  currency: string;
  /** Without the interest. */
  original_deposited_amount: Amount;
  supply_apy: Amount;
  /** With the interest, to its last digit. */
  total_liquidity_amount: Amount;
  /** The same in whole digits of the coin: what can be paid out. */
  total_liquidity_amount_ceil: Amount;
}

export interface LendingBorrow {
  currency: string;
  /** With the interest up to the reserve's last update. */
  total_borrowed_amount: Amount;
}

/** What somebody has in the pool, and owes it. Both are null until they are known. */
export interface LendingPosition {
  deposits: LendingDeposit[] | null;
  borrows: LendingBorrow[] | null;
}

export type LendingStatus = 'pending' | 'processing' | 'processed' | 'cancelled';

/** Something that was asked of the pool, or that the pool had to do. */
export interface LendingTransaction {
  ref: string;
  request_type: `Lending${'Supply' | 'Borrow' | 'Withdraw' | 'Repay' | 'Liquidation'}Request`;
  status: LendingStatus;
  currency: string;
  amount: Amount;
  /** What really moved: interest is counted to the second, and nobody pays more than they owe. */
  processed_amount: Amount;
  borrow_fee: Amount;
  created_at: string;
  updated_at: string;
  timestamp: string;
  /** What was sold to repay a loan, and for how much each: by the price falling, or because the borrower wanted it. */
  liquidation_info?: LiquidationInfo | null;
}

interface LiquidationInfo {
  collateral_currency: string;
  collateral_amount: Amount;
  /** For one coin of the collateral, in the borrowed coin. */
  price: Amount;
  /** Nothing of the collateral was left, of no coin. */
  is_all?: boolean;
}

export interface LendingTransactionPage {
  lending_requests: LendingTransaction[];
  meta: PagingMeta;
}

/** What the form sends. */
export interface LendingRequest {
  lending_type: LendingType;
  currency: string;
  amount: Amount;
  /** Repays with coins that lie in the pool. */
  collateral_currency?: string;
  collateral_amount?: Amount;
}
