/*
 * Carries bank verification between the server, the user's socket channel and the store. Loading,
 * submitting and socket messages all end in bankVerificationChanged, so the slice takes in facts
 * about the account in one shape, whichever source brought them. A failed request becomes an error
 * action that carries only the message.
 */
import { call, put, race, select, take, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, postOnce } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import {
  bankVerificationChanged,
  fetchSupportedBanks,
  fetchSupportedBanksError,
  fetchSupportedBanksSuccess,
  loadCurrentBankVerifications,
  loadCurrentBankVerificationsError,
  subscribeBankVerificationChanges,
  unsubscribeBankVerificationChanges,
  verifyBankAccount,
  verifyBankAccountError,
} from './actions';
import type { BankVerificationAnswer, SupportedBank } from './records';

const path = '/api/v1/bank_verifications';

export function* watchBankVerification() {
  yield* takeLatest(fetchSupportedBanks, onFetchSupportedBanks);
  yield* takeLatest(loadCurrentBankVerifications, onLoad);
  // Each try with another name counts: a second press must not use one up.
  yield* takeLeading(verifyBankAccount, onVerify);
  // Several pages may follow at once, so each subscription runs as a task of its own.
  yield* takeEvery(subscribeBankVerificationChanges, follow);
}

function* onFetchSupportedBanks() {
  try {
    const { banks } = yield* call(get<{ banks: SupportedBank[] }>, `${path}/supported_banks`);
    yield* put(fetchSupportedBanksSuccess(banks));
  } catch (error) {
    yield* put(fetchSupportedBanksError(failureOf(error).message));
  }
}

function* onLoad() {
  try {
    // What is decided meanwhile is newer than the answer.
    const { answer } = yield* race({
      answer: call(get<BankVerificationAnswer>, path),
      news: take(bankVerificationChanged),
    });
    // When news wins the race, the request is cancelled and answer is undefined, so nothing older
    // is put over the news.
    if (answer) yield* put(bankVerificationChanged(answer));
  } catch (error) {
    yield* put(loadCurrentBankVerificationsError(failureOf(error).message));
  }
}

function* onVerify({ payload }: ActionOf<typeof verifyBankAccount>) {
  try {
    yield* put(bankVerificationChanged(yield* postOnce<BankVerificationAnswer>(path, payload)));
  } catch (error) {
    yield* put(verifyBankAccountError(failureOf(error).message));
  }
}

function* follow({ payload: page }: ActionOf<typeof subscribeBankVerificationChanges>) {
  const channel = `${yield* select(selectUserId)}:bank_verification`;
  const leave = yield* subscribe({ channel, event: 'update', callback: onUpdate });
  try {
    // Passes over the unsubscriptions of other pages: with pages a and b open, b's leaves a's loop
    // waiting.
    while ((yield* take(unsubscribeBankVerificationChanges)).payload !== page);
  } finally {
    // In finally, so the channel is also left when the task is cancelled.
    leave();
  }
}

function* onUpdate(answer: SocketMessage<BankVerificationAnswer>) {
  yield* put(bankVerificationChanged(answer));
}
