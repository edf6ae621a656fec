/*
 * Turns the three actions of linking a bank account into calls to the server: one asks for the
 * address of the bank's page, one activates the account with what the bank sent back, one
 * withdraws that activation. The first two hand their result to the callback in the payload, true
 * with the answer or false with the failure, while the last has no callback and reports its
 * failure.
 */
import { call, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, post, putRequest } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { StitchLinkedAccount } from '../records';
import { activateStitchBankAccount, cancelActivationStitchBankAccount, linkStitchBankAccount } from './actions';
import type { LinkingAnswer } from './records';

const PATH = '/api/v1/stitch_linked_bank_accounts';

/**
 * Each takeEvery forks its listener and returns at once, so all three listen side by side, and
 * repeated actions are handled concurrently.
 */
export function* watchStitchLinkAccountDialog() {
  yield* takeEvery(linkStitchBankAccount, handleLinkStitchBankAccount);
  yield* takeEvery(activateStitchBankAccount, handleActivateStitchBankAccount);
  yield* takeEvery(cancelActivationStitchBankAccount, handleCancelActivationStitchBankAccount);
}

function* handleLinkStitchBankAccount({ payload: { callback } }: ActionOf<typeof linkStitchBankAccount>) {
  try {
    const answer = yield* call(post<LinkingAnswer>, PATH);
    callback?.(true, answer);
  } catch (thrown) {
    const error = failureOf(thrown);
    callback?.(false, error);
  }
}

function* handleActivateStitchBankAccount({ payload }: ActionOf<typeof activateStitchBankAccount>) {
  // The callback is split off so that just the code and state of the bank's return form the
  // request body.
  const { callback, ...values } = payload;
  try {
    const account = yield* call(putRequest<StitchLinkedAccount>, `${PATH}/activate`, values);
    callback?.(true, account);
  } catch (thrown) {
    const error = failureOf(thrown);
    callback?.(false, error);
  }
}

function* handleCancelActivationStitchBankAccount({ payload }: ActionOf<typeof cancelActivationStitchBankAccount>) {
  try {
    yield* call(putRequest, `${PATH}/cancel_activation`, payload);
  } catch (error) {
    reportError(error); // an account that nobody activates is never used
  }
}
