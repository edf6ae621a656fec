/*
 * Answers three of the wizard's actions with requests to the server. The durations and the
 * withdrawal under way go into the store through success actions, while the last used account goes
 * straight to the callback that came with the action. Each handler catches the failure of its own
 * request, so that the form stays usable without these answers.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import type { FiatWithdrawal, FiatWithdrawalDetail } from '../records';
import {
  fetchCurrentFiatWithdrawal,
  fetchCurrentFiatWithdrawalError,
  fetchCurrentFiatWithdrawalSuccess,
  fetchEstimatedFiatWithdrawalDurations,
  fetchEstimatedFiatWithdrawalDurationsSuccess,
  fetchLastUsedFiatWithdrawalAccount,
} from './actions';

export function* watchWithdrawalWizard() {
  yield* takeEvery(fetchEstimatedFiatWithdrawalDurations, handleFetchEstimatedFiatWithdrawalDurations);
  yield* takeEvery(fetchCurrentFiatWithdrawal, handleFetchCurrentFiatWithdrawal);
  yield* takeEvery(fetchLastUsedFiatWithdrawalAccount, handleFetchLastUsedFiatWithdrawalAccount);
}

function* handleFetchCurrentFiatWithdrawal({ payload }: ActionOf<typeof fetchCurrentFiatWithdrawal>) {
  // Called before the request goes out, because the check after the answer is about the page that
  // asked.
  const isStillThere = stayedHere();
  try {
    const path = '/api/v1/fiat_withdrawals/current_fiat_withdrawal';
    const currentFiatWithdrawal = yield* call(get<FiatWithdrawal | null>, path, payload);
    // While there is one no other can be ordered, wherever its owner is.
    yield* put(fetchCurrentFiatWithdrawalSuccess({ currentFiatWithdrawal }));
    // The answer is stored before this check, so the form knows of a running withdrawal even if
    // its user has left; only the move to its page is dropped.
    if (!currentFiatWithdrawal || !isStillThere()) return;
    const { id } = currentFiatWithdrawal;
    yield* put(stateGo({ type: 'root.fiatWithdrawalDetails', payload: { id, redirect: true } }));
  } catch (error) {
    failureOf(error); // a bug is reported; without an answer the form can be used all the same
    yield* put(fetchCurrentFiatWithdrawalError());
  }
}

function* handleFetchEstimatedFiatWithdrawalDurations({
  payload,
}: ActionOf<typeof fetchEstimatedFiatWithdrawalDurations>) {
  try {
    const path = '/api/v1/estimated_withdrawal_durations/fiat';
    const { durations } = yield* call(get<{ durations: Record<string, string> }>, path, payload);
    // The slice spreads this payload into its state, so the key has to be the state's own and not
    // the server's `durations`.
    yield* put(fetchEstimatedFiatWithdrawalDurationsSuccess({ estimatedFiatWithdrawalDurations: durations }));
  } catch (error) {
    reportError(error); // nobody is told how long it takes, and the money arrives all the same
  }
}

function* handleFetchLastUsedFiatWithdrawalAccount({
  payload: { currency, withdrawalType: withdrawal_type, callback },
}: ActionOf<typeof fetchLastUsedFiatWithdrawalAccount>) {
  try {
    const path = '/api/v1/fiat_withdrawal_details/last_used';
    // The flag tells two cases apart: `true` with null means that no account was used yet, `false`
    // means that the question failed.
    callback(true, yield* call(get<FiatWithdrawalDetail | null>, path, { currency, withdrawal_type }));
  } catch (error) {
    reportError(error); // the user chooses by themselves
    callback(false, error);
  }
}
