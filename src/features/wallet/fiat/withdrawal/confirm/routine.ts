/*
 * Sends the confirmed withdrawal to the server and leads the user on to its page. Both confirm
 * actions end in the same saga, which tells them apart by their type and answers each with its own
 * success or error action, so that the slice can drop its submitting flag. A success also
 * refreshes the fiat account; a failure shows a notice and stays on the form.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { sendEventLog } from '@/core/analytics';
import { failureOf, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { RouteAction } from '@/core/location/records';
import { stayedHere } from '@/core/location/stayedHere';
import type { Action } from '@/core/store';
import { noticeError } from '@/core/toast';
import { fetchAccountList } from '../accounts/actions';
import type { FiatWithdrawal, FiatWithdrawalRequest } from '../records';
import { fetchCurrentFiatWithdrawalSuccess } from '../wizard/actions';
import {
  confirmFiatWithdrawal,
  confirmFiatWithdrawalError,
  confirmFiatWithdrawalSuccess,
  prepareAwaitingFiatWithdrawal,
  prepareAwaitingFiatWithdrawalError,
  prepareAwaitingFiatWithdrawalSuccess,
} from './actions';

const PATH = '/api/v1/fiat_withdrawals';

export function* watchWithdrawalFiatWizardConfirm() {
  // However often and wherever it is pressed, one withdrawal leaves.
  yield* takeLeading([confirmFiatWithdrawal, prepareAwaitingFiatWithdrawal], withdraw);
}

function* withdraw({ type, payload }: Action<FiatWithdrawalRequest>) {
  const isPaidByUser = type === prepareAwaitingFiatWithdrawal.type;
  // Taken before the request, because the user may leave while it runs; the check before stateGo
  // then keeps them from being pulled off another page.
  const isStillHere = stayedHere();
  const { currency, withdrawal_type } = payload;
  try {
    // The payload is the same for both ways; only the path differs.
    const path = isPaidByUser ? `${PATH}/prepare_awaiting` : PATH;
    const currentFiatWithdrawal = yield* postOnce<FiatWithdrawal>(path, payload);
    sendEventLog('fiat_withdrawal_create', { currency, withdrawal_type });
    // The form is closed before it can be pressed again.
    yield* put(fetchCurrentFiatWithdrawalSuccess({ currentFiatWithdrawal }));
    yield* put(isPaidByUser ? prepareAwaitingFiatWithdrawalSuccess() : confirmFiatWithdrawalSuccess());
    yield* put(fetchFiatAccountByCurrency({ currency }));
    if (isStillHere()) yield* put(stateGo(pageAfter(currentFiatWithdrawal)));
  } catch (error) {
    const { message, status } = failureOf(error);
    noticeError(message);
    yield* put(isPaidByUser ? prepareAwaitingFiatWithdrawalError() : confirmFiatWithdrawalError());
    // Other failures, such as a 500, end here with the notice and a button that can be pressed
    // again. Only a 422 means that what the form shows may be out of date.
    if (status !== 422) return;
    // The account was deleted, or the money spent, where this form didn't see it.
    yield* put(fetchFiatAccountByCurrency({ currency }));
    // Starts again from the first page, so a deleted account does not linger in the list.
    yield* put(fetchAccountList({ currency, withdrawalType: withdrawal_type, page: 1, initial: true }));
  }
}

/** Some wait for their user's word first. Nobody goes back to a form that is done. */
const pageAfter = ({ id, action_confirmation_id: confirmation }: FiatWithdrawal): RouteAction =>
  confirmation
    ? { type: 'root.actionConfirmationConfirm', payload: { id: confirmation, redirect: true } }
    : { type: 'root.fiatWithdrawalDetails', payload: { id, redirect: true } };
