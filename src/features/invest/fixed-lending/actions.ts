/*
 * Defines the store actions of fixed lending: loading reserves, the choices of the borrow form,
 * taking a loan, and following and paying loans. Requests mostly come in threes, a start, a
 * success and an error with a message. The two payments differ: they share one payload type and
 * one closing action.
 */
import { action } from '@/core/store/action';
import type { FixedLendingReserve, FixedLoan, FixedLoanPage, FixedLoanRequest, Term } from './records';

const type = (name: string) => `vantorix/fixed-lending/${name}`;

/**
 * The payload may be left out altogether, as the form container does.
 */
export const loadFixedLendingReserves = action<{ refreshingScreen?: string } | undefined>(type('LOAD_RESERVES'));
export const loadFixedLendingReservesSuccess = action<{ fixed_lending_reserves: FixedLendingReserve[] }>(
  type('LOAD_RESERVES_SUCCESS'),
);
export const loadFixedLendingReservesError = action<{ message: string }>(type('LOAD_RESERVES_ERROR'));

export const setFixedLendingTerm = action<Term>(type('SET_TERM'));
/**
 * Both currencies travel together, so whoever changes one has to pass the other along.
 */
export const setFixedLendingCurrencies = action<{ borrowCurrency: string; collateralCurrency: string }>(
  type('SET_CURRENCIES'),
);

/**
 * The callback is a function, so this action cannot be serialised.
 */
export const createFixedLoan = action<{ request: FixedLoanRequest; onSuccess(): void }>(type('CREATE_LOAN'));
export const createFixedLoanSuccess = action(type('CREATE_LOAN_SUCCESS'));
export const createFixedLoanError = action<{ message: string }>(type('CREATE_LOAN_ERROR'));
/** What a form has left in the store is forgotten. */
export const setResetFormValue = action(type('RESET_FORM_VALUE'));

/**
 * Without a page the request names none, as in the loan list's first load.
 */
export const fetchFixedLendingActionLoans = action<{ page?: number }>(type('FETCH_ACTIVE_LOANS'));
export const fetchFixedLendingActionLoansSuccess = action<FixedLoanPage>(type('FETCH_ACTIVE_LOANS_SUCCESS'));
export const fetchFixedLendingActionLoansError = action<{ message: string }>(type('FETCH_ACTIVE_LOANS_ERROR'));

/** The payload is the loan's ref. */
export const fetchFixedLendingLoanInfo = action<string>(type('FETCH_LOAN_INFO'));
export const fetchFixedLendingLoanInfoSuccess = action<FixedLoan>(type('FETCH_LOAN_INFO_SUCCESS'));
export const fetchFixedLendingLoanInfoError = action<{ message: string }>(type('FETCH_LOAN_INFO_ERROR'));

/** A loan as it stands now. */
export const updateFixedLoan = action<FixedLoan>(type('UPDATE_LOAN'));
/**
 * This and the next one form a pair that the loan list hands to useLiveList.
 */
export const subscribeFixedLoans = action(type('SUBSCRIBE_LOANS'));
export const unsubscribeFixedLoans = action(type('UNSUBSCRIBE_LOANS'));

/**
 * One shape for both payments. The amount is text, which keeps digits that a floating-point number
 * could round.
 */
export interface LoanPayment {
  ref: string;
  /** A plain number: "1250.5". */
  amount: string;
  onSuccess?: () => void;
}
export const addFixedLoanCollateral = action<LoanPayment>(type('ADD_COLLATERAL'));
export const repayFixedLoan = action<LoanPayment>(type('REPAY'));
/**
 * Carries nothing, so it does not say which loan was paid or how.
 */
export const fixedLoanPaymentDone = action(type('PAYMENT_DONE'));
