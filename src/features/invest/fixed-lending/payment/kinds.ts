/*
 * Describes each kind of payment by its action, its currency, its upper limit and the loan it
 * would leave. usePaymentForm works from these entries without asking which kind it has.
 */
import { type Amount, normalizeAmountString } from '@/core/amounts';
import { exactly } from '@/core/amounts/decimals';
import { addFixedLoanCollateral, repayFixedLoan } from '../actions';
import type { LoanInfo } from '../loanInfo';

type Loan = Required<LoanInfo>;

/**
 * Owing 500.5 and typing 100 with sign -1 gives 400.5. Text that yields no number changes nothing.
 */
const after = (amount: Amount, typed: string, sign: 1 | -1) =>
  exactly(amount)
    ?.plus(exactly(normalizeAmountString(typed))?.times(sign) ?? 0)
    .toFixed() ?? amount;

/** What somebody can pay for a loan, and how the loan stands then. */
export const kinds = {
  add_collateral: {
    action: addFixedLoanCollateral,
    currencyOf: (loan: Loan) => loan.collateralCurrency,
    // No limit comes from the loan here; the balance still sets one.
    mostOf: (_: Loan): Amount | undefined => undefined,
    paidOf: (loan: Loan, amount: string) => ({
      debt: loan.totalDebt,
      collateral: after(loan.currentCollateralAmount, amount, 1),
    }),
  },
  repay: {
    action: repayFixedLoan,
    currencyOf: (loan: Loan) => loan.borrowCurrency,
    mostOf: (loan: Loan): Amount | undefined => loan.totalDebt,
    paidOf: (loan: Loan, amount: string) => ({
      debt: after(loan.totalDebt, amount, -1),
      collateral: loan.currentCollateralAmount,
    }),
  },
};
export type Kind = keyof typeof kinds;
