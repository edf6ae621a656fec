/*
 * Carries the requests for fixed loans between the actions and the server: it reads reserves and
 * loans, asks for new loans and pays on running ones. Reads run under takeLatest, so a newer
 * request cancels the wait for an older one, while commands that move money run under takeLeading
 * and ignore presses until the first has ended. Payments and the news of a loan end in the same
 * updateFixedLoan action, so the store has one way to take in a changed loan.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import { ownNews } from '@/core/market/ownNews';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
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
  type LoanPayment,
  loadFixedLendingReserves,
  loadFixedLendingReservesError,
  loadFixedLendingReservesSuccess,
  repayFixedLoan,
  subscribeFixedLoans,
  unsubscribeFixedLoans,
  updateFixedLoan,
} from './actions';
import type { FixedLendingReserve, FixedLoan, FixedLoanPage } from './records';

const LOANS = '/api/v1/fixed_lending_loans';
const pathOf = (ref: string) => `${LOANS}/${segment(ref)}`;
const news = ownNews<FixedLoan>('fixed_lending_loans');

export function* watchFixedLending() {
  yield* takeLatest(loadFixedLendingReserves, endsRefresh(loadReserves));
  yield* takeLatest(fetchFixedLendingActionLoans, loadActiveLoans);
  yield* takeLatest(fetchFixedLendingLoanInfo, loadLoan);
  // News of a loan is followed between the subscribe and unsubscribe actions, and hear passes each
  // loan on to the store.
  yield* followForEachPage(subscribeFixedLoans, unsubscribeFixedLoans, () => news.follow(hear));

  // Money moves once, however often it is pressed.
  yield* takeLeading(createFixedLoan, create);
  yield* takeLeading(addFixedLoanCollateral, pay('add_collateral', 'fixed_lending_collateral_added'));
  yield* takeLeading(repayFixedLoan, pay('repay', 'fixed_lending_payment_arrived'));
}

function* loadReserves() {
  try {
    const answer = yield* call(
      get<{ fixed_lending_reserves: FixedLendingReserve[] }>,
      '/api/v1/fixed_lending_reserves',
    );
    yield* put(loadFixedLendingReservesSuccess(answer));
  } catch (error) {
    yield* put(loadFixedLendingReservesError({ message: failureOf(error).message }));
  }
}

/**
 * Asks for active loans only, so a loan that has ended is gone from the list after the next load.
 * Without a page it reads the first.
 */
function* loadActiveLoans({ payload: { page = 1 } }: ActionOf<typeof fetchFixedLendingActionLoans>) {
  try {
    const found = yield* call(get<FixedLoanPage>, LOANS, { status: 'active', page });
    yield* put(fetchFixedLendingActionLoansSuccess(found));
  } catch (error) {
    yield* put(fetchFixedLendingActionLoansError({ message: failureOf(error).message }));
  }
}

function* loadLoan({ payload: ref }: ActionOf<typeof fetchFixedLendingLoanInfo>) {
  try {
    yield* put(fetchFixedLendingLoanInfoSuccess(yield* call(get<FixedLoan>, pathOf(ref))));
  } catch (error) {
    yield* put(fetchFixedLendingLoanInfoError({ message: failureOf(error).message }));
  }
}

function* hear(loan: FixedLoan) {
  yield* put(updateFixedLoan(loan));
}

/**
 * A refusal goes to the store, where the form can read it, and not to a toast as in pay. The
 * callback runs last, when isSubmitted is already false again.
 */
function* create({ payload: { request, onSuccess } }: ActionOf<typeof createFixedLoan>) {
  try {
    yield* postOnce(LOANS, request);
    yield* put(createFixedLoanSuccess());
    noticeSuccess(translate('fixed_lending_created'));
    onSuccess();
  } catch (error) {
    yield* put(createFixedLoanError({ message: failureOf(error).message }));
  }
}

/**
 * Builds the worker for one command on an existing loan: for ref "a1" and "repay" it posts the
 * amount to /api/v1/fixed_lending_loans/a1/repay.
 */
const pay = (command: string, done: 'fixed_lending_collateral_added' | 'fixed_lending_payment_arrived') =>
  function* ({ payload: { ref, amount, onSuccess } }: { payload: LoanPayment }) {
    try {
      // The answer is the loan as it stands after the payment. It is stored before the notice and
      // the callback, so whatever these lead to already finds the new debt or collateral.
      yield* put(updateFixedLoan(yield* postOnce<FixedLoan>(`${pathOf(ref)}/${command}`, { amount })));
      noticeSuccess(translate(done));
      onSuccess?.();
    } catch (error) {
      noticeError(failureOf(error).message);
    } finally {
      // Stands in finally because isPaying has to end after a refusal too; otherwise it would stay
      // true.
      yield* put(fixedLoanPaymentDone());
    }
  };
