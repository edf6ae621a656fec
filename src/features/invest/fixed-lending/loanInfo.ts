import type { FixedLoan } from './records';

/** The loan that a page is about; nothing of it until it has come. */
export interface LoanInfo {
  ref?: string;
  status?: FixedLoan['status'];
  totalDebt?: FixedLoan['total_debt'];
  borrowCurrency?: string;
  currentCollateralAmount?: FixedLoan['current_collateral_amount'];
  collateralCurrency?: string;
  liquidationPrice?: FixedLoan['liquidation_price'];
  liquidationThreshold?: number;
  /** Unix seconds. */
  dueAt?: number;
  /** Nothing as long as no collateral was sold. */
  soldAtPrice?: FixedLoan['sold_at_price'] | null;
  soldCollateral?: FixedLoan['sold_collateral_amount'] | null;
}

export const infoOf = (loan: FixedLoan): LoanInfo => ({
  ref: loan.ref,
  status: loan.status,
  totalDebt: loan.total_debt,
  borrowCurrency: loan.borrow_currency,
  currentCollateralAmount: loan.current_collateral_amount,
  collateralCurrency: loan.collateral_currency,
  liquidationPrice: loan.liquidation_price,
  liquidationThreshold: loan.liquidation_threshold,
  dueAt: loan.due_at_timestamp,
  soldAtPrice: loan.sold_at_price ?? null,
  soldCollateral: loan.sold_collateral_amount ?? null,
});

export const isWhole = (info: LoanInfo): info is Required<LoanInfo> => info.ref !== undefined;
