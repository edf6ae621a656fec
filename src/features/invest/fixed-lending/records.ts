import type { Amount } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';

/** Days that a loan can run. */
export const TERMS = [7, 15, 30, 90, 180] as const;
export type Term = (typeof TERMS)[number];

/** A currency that can be borrowed for a fixed time, or that a loan can stand on. */
export interface FixedLendingReserve {
  currency: string;
  name: string;
  can_be_borrowed: boolean;
  can_be_collateral: boolean;
  /** As collateral: how much is lent for each unit of its value. */
  ltv: number;
  /** As collateral: the loan is closed when it owes more than this share of the collateral's value. */
  liquidation_threshold: number;
  /** To borrow it: a year's interest, by the days of the loan. */
  interest_rates: Record<Term, number>;
  min_amount: Amount;
  max_amount: Amount;
}

export interface FixedLoanRequest {
  borrow_currency: string;
  borrow_amount: string;
  collateral_currency: string;
  collateral_amount: string;
  term: Term;
}

export interface FixedLoan {
  ref: string;
  status: 'active' | 'repaid' | 'liquidated';
  borrow_currency: string;
  borrow_amount: Amount;
  interest_amount: Amount;
  /** What is still to be paid back, interest included. */
  total_debt: Amount;
  collateral_currency: string;
  current_collateral_amount: Amount;
  term: Term;
  /** Unix seconds. */
  started_at_timestamp: number;
  due_at_timestamp: number;
  /** One unit of the collateral in the borrowed currency: at this price the collateral is sold, for exactly this price. */
  liquidation_price: Amount;
  /** It follows from this share of the collateral's value. */
  liquidation_threshold: number;
  /** What it was sold for. After the last day that is the market price. */
  sold_at_price?: Amount;
  /** So much of it. The rest went back to the wallet. */
  sold_collateral_amount?: Amount;
}

export interface FixedLoanPage {
  fixed_lending_loans: FixedLoan[];
  meta: PagingMeta;
}
