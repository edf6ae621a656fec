/*
 * Does the server work for the deposit history: it loads pages, passes live changes on and sends
 * proofs of ownership. Each task ends in actions that the slice turns into state, and nothing is
 * returned to the views.
 */
import { call, put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, post, segment } from '@/core/http';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import type { FiatDeposit, FiatDepositPage } from '../../../fiat/deposit/records';
import {
  closeOwnershipProofDialog,
  loadFiatDeposits,
  loadFiatDepositsError,
  loadFiatDepositsSuccess,
  storeFiatDeposit,
  submitOwnershipProof,
  submitOwnershipProofError,
  subscribeFiatDepositChanges,
  unsubscribeFiatDepositChanges,
} from './actions';

export function* watchFiatDepositHistory() {
  // A newer load cancels the wait for the older one, so a late answer for another page or wallet
  // cannot replace the list.
  yield* takeLatest(loadFiatDeposits, onLoadFiatDeposits);
  yield* takeEvery(subscribeFiatDepositChanges, handleSubscribeFiatDepositChanges);
  // While one proof is being sent, further submissions are dropped and not queued.
  yield* takeLeading(submitOwnershipProof, handleSubmitOwnershipProof);
}

function* onLoadFiatDeposits({ payload: { page, currency } }: ActionOf<typeof loadFiatDeposits>) {
  try {
    const answer = yield* call(get<FiatDepositPage>, '/api/v1/fiat_deposits', { page, currency });
    yield* put(loadFiatDepositsSuccess(answer));
  } catch (error) {
    failureOf(error); // the list says that it could not be loaded
    yield* put(loadFiatDepositsError());
  }
}

function* handleSubscribeFiatDepositChanges() {
  const id = yield* select(selectUserId);
  // The id stands in the name twice: user 3 listens to `3:fiat_deposit_history_channel_3`.
  const channel = `${id}:fiat_deposit_history_channel_${id}`;
  yield* hearUntil(unsubscribeFiatDepositChanges, { channel, event: 'updated', callback: handleFiatDepositUpdated });
}

function* handleFiatDepositUpdated(fiatDeposit: SocketMessage<FiatDeposit>) {
  // The message itself is the deposit here; withdrawals come wrapped in a field of their own.
  yield* put(storeFiatDeposit({ fiatDeposit }));
}

function* handleSubmitOwnershipProof({ payload }: ActionOf<typeof submitOwnershipProof>) {
  const { depositId, ownershipProofUrl: ownership_proof_url, currency } = payload;
  try {
    yield* call(post, `/api/v1/fiat_deposits/${segment(depositId)}/ownership_proof`, { currency, ownership_proof_url });
    // There is no success action for a proof: closing the dialog is also what lowers
    // `submittingOwnershipProof`.
    yield* put(closeOwnershipProofDialog());
    noticeSuccess(translate('add_ownership_proof_success_notice'));
  } catch (error) {
    // Leaves the dialog open with the server's message in it, so the uploaded video can be sent
    // again.
    yield* put(submitOwnershipProofError(failureOf(error).message));
  }
}
