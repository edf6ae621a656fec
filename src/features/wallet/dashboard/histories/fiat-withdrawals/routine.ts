/*
 * Does the server work for the withdrawal history: it loads pages, cancels withdrawals and passes
 * live news on. Results go to the slice as actions. News from the channel also asks for the
 * wallet's balance again, and a changed account loads the current page anew.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { toLowerCase } from '@/core/amounts';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { updateWithdrawalDetailsSuccess } from '../../../fiat/withdrawal/accounts/dialog/actions';
import type { FiatWithdrawal, FiatWithdrawalPage } from '../../../fiat/withdrawal/records';
import {
  cancelFiatWithdrawal,
  cancelFiatWithdrawalError,
  cancelFiatWithdrawalSuccess,
  loadFiatWithdrawals,
  loadFiatWithdrawalsError,
  loadFiatWithdrawalsSuccess,
  subscribeFiatWithdrawalChannel,
  unsubscribeFiatWithdrawalChannel,
  updateFiatWithdrawal,
} from './actions';
import { fiatWithdrawalHistory } from './slice';

export function* watchFiatWithdrawalHistory() {
  // A newer load cancels the wait for the older one, so a late answer for another wallet cannot
  // fill the list.
  yield* takeLatest(loadFiatWithdrawals, load);
  // Several withdrawals can be cancelled side by side; `takeLatest` would drop the wait for the
  // first answer and leave its row marked as cancelling.
  yield* takeEvery(cancelFiatWithdrawal, cancel);
  // The list and its page can each ask for news: one of them is enough.
  yield* takeLatest(subscribeFiatWithdrawalChannel, follow);
  yield* takeEvery(updateWithdrawalDetailsSuccess, showNewAccount);
}

function* load({ payload: { page, currency } }: ActionOf<typeof loadFiatWithdrawals>) {
  try {
    const answer = yield* call(get<FiatWithdrawalPage>, '/api/v1/fiat_withdrawals', { page, currency });
    yield* put(loadFiatWithdrawalsSuccess(answer));
  } catch (error) {
    failureOf(error); // the list says that it could not be loaded
    yield* put(loadFiatWithdrawalsError());
  }
}

function* cancel({ payload: { id, currency } }: ActionOf<typeof cancelFiatWithdrawal>) {
  try {
    const path = `/api/v1/fiat_withdrawals/${segment(id)}/cancel`;
    // The answer is the withdrawal as it stands now and goes straight into the list.
    yield* put(cancelFiatWithdrawalSuccess(yield* postOnce<FiatWithdrawal>(path, { currency })));
  } catch (error) {
    // The row has no place for a message, so the refusal appears as a notice. The action after it
    // makes the row's buttons usable again.
    noticeError(failureOf(error).message);
    yield* put(cancelFiatWithdrawalError({ id }));
  }
}

/** The channel tells of it too, but the line may be cut. */
function* showNewAccount() {
  const { currency, meta } = yield* select(fiatWithdrawalHistory.select);
  // Without a currency no list was asked for yet, so there is nothing to refresh. Otherwise the
  // page on show is loaded again: on page 2 it asks for page 2, and with no `meta` the page is
  // left out.
  if (currency) yield* put(loadFiatWithdrawals({ currency, page: meta?.current_page }));
}

function* follow() {
  // User 3 listens to `3:fiat_withdrawal`. The id is read when following begins.
  const channel = `${yield* select(selectUserId)}:fiat_withdrawal`;
  yield* hearUntil(unsubscribeFiatWithdrawalChannel, { channel, event: 'updated', callback: hear });
}

/** What is set aside for it may have changed too. */
function* hear({ fiat_withdrawal }: SocketMessage<{ fiat_withdrawal: FiatWithdrawal }>) {
  yield* put(updateFiatWithdrawal(fiat_withdrawal));
  // The record may spell its currency `VND`, while the request for the account gets `vnd`.
  yield* put(fetchFiatAccountByCurrency({ currency: toLowerCase(fiat_withdrawal.currency) }));
}
