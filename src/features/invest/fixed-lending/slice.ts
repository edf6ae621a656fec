/*
 * Holds what the fixed lending screens share: the chosen pair and term, the reserves, the page of
 * active loans, the one loan that is looked at, and the flags of requests on their way. The start
 * action of a request clears the old error, and its success or error action brings the result. A
 * changed loan is written into both the list and loanInfo, so that the two don't disagree.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import {
  addFixedLoanCollateral,
  createFixedLoan,
  createFixedLoanError,
  createFixedLoanSuccess,
  fetchFixedLendingActionLoans,
  fetchFixedLendingActionLoansError,
  fetchFixedLendingActionLoansSuccess,
  fetchFixedLendingLoanInfo,
  fetchFixedLendingLoanInfoError,
  fetchFixedLendingLoanInfoSuccess,
  fixedLoanPaymentDone,
  loadFixedLendingReserves,
  loadFixedLendingReservesError,
  loadFixedLendingReservesSuccess,
  repayFixedLoan,
  setFixedLendingCurrencies,
  setFixedLendingTerm,
  setResetFormValue,
  updateFixedLoan,
} from './actions';
import { infoOf, type LoanInfo } from './loanInfo';
import type { FixedLendingReserve, FixedLoan, Term } from './records';

interface FixedLendingState {
  /** Both count where the address names none. */
  borrowCurrency: string;
  collateralCurrency: string;
  term: Term;
  /**
   * Empty until the first answer. A failed load sets only reservesError, so reserves that came
   * earlier stay usable.
   */
  reserves: FixedLendingReserve[];
  reservesError: string | null;
  /** A loan was asked for, and the servers have not answered yet. */
  isSubmitted: boolean;
  /** Why the last loan was refused. */
  error: string | null;
  /**
   * loading is true from the start, so an empty list before the first answer can be told from
   * having no loans.
   */
  activeLoans: { loading: boolean; items: FixedLoan[]; meta: PagingMeta | null; error: string | null };
  /**
   * An empty object until a loan has been read, so its ref is undefined then and no update matches
   * it.
   */
  loanInfo: LoanInfo;
  loanInfoError: string | null;
  /** A repayment or more collateral is on its way. */
  isPaying: boolean;
}

/**
 * Has to stand above the slice, because the initial state spreads it while the module loads.
 * withLoans can stand below, as it is called only when an action is handled.
 */
const noLoans = { items: [] as FixedLoan[], meta: null };

export const fixedLending = defineSlice({
  key: 'fixedLending',
  initial: {
    borrowCurrency: 'usdt',
    collateralCurrency: 'btc',
    term: 30,
    reserves: [],
    reservesError: null,
    isSubmitted: false,
    error: null,
    activeLoans: { ...noLoans, loading: true, error: null },
    loanInfo: {},
    loanInfoError: null,
    isPaying: false,
  } as FixedLendingState,
  on: on => {
    on(loadFixedLendingReserves, state => ({ ...state, reservesError: null }));
    on(loadFixedLendingReservesSuccess, (state, { fixed_lending_reserves: reserves }) => ({ ...state, reserves }));
    on(loadFixedLendingReservesError, (state, { message }) => ({ ...state, reservesError: message }));

    on(setFixedLendingTerm, (state, term) => ({ ...state, term }));
    on(setFixedLendingCurrencies, (state, pair) => ({ ...state, ...pair }));

    on(createFixedLoan, state => ({ ...state, isSubmitted: true, error: null }));
    on(createFixedLoanSuccess, state => ({ ...state, isSubmitted: false }));
    on(createFixedLoanError, (state, { message }) => ({ ...state, isSubmitted: false, error: message }));
    on(setResetFormValue, state => ({ ...state, error: null }));

    // The items of the last page stay while the next one loads; only a failure empties them.
    on(fetchFixedLendingActionLoans, state => withLoans(state, { loading: true, error: null }));
    on(fetchFixedLendingActionLoansSuccess, (state, { fixed_lending_loans: items, meta }) =>
      withLoans(state, { items, meta, loading: false }),
    );
    // Drops items and meta together, so that no loans of another page stand beside the error.
    on(fetchFixedLendingActionLoansError, (state, { message }) =>
      withLoans(state, { ...noLoans, loading: false, error: message }),
    );

    // loanInfo is left as it was, so until the answer comes it can still be the loan that was read
    // before.
    on(fetchFixedLendingLoanInfo, state => ({ ...state, loanInfoError: null }));
    on(fetchFixedLendingLoanInfoSuccess, (state, loan) => ({ ...state, loanInfo: infoOf(loan) }));
    on(fetchFixedLendingLoanInfoError, (state, { message }) => ({ ...state, loanInfoError: message }));
    // Replaces by ref and adds nothing: a loan that is not on the loaded page changes no item, and
    // loanInfo changes only if it shows that same loan.
    on(updateFixedLoan, (state, loan) => ({
      // One that has ended stays in the list until that is loaded again: its owner sees what became of it.
      ...withLoans(state, { items: state.activeLoans.items.map(one => (one.ref === loan.ref ? loan : one)) }),
      loanInfo: state.loanInfo.ref === loan.ref ? infoOf(loan) : state.loanInfo,
    }));

    // One flag serves both kinds of payment, and fixedLoanPaymentDone ends it after success and
    // refusal alike.
    on([addFixedLoanCollateral, repayFixedLoan], state => ({ ...state, isPaying: true }));
    on(fixedLoanPaymentDone, state => ({ ...state, isPaying: false }));
  },
  resetAtLogout: true,
});

/**
 * Merges into activeLoans one level deep: fields that news leaves out, such as meta during a load,
 * keep their value.
 */
const withLoans = (state: FixedLendingState, news: Partial<FixedLendingState['activeLoans']>): FixedLendingState => ({
  ...state,
  activeLoans: { ...state.activeLoans, ...news },
});
