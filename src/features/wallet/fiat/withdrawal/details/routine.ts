/*
 * Loads, cancels and follows the withdrawal on the details page. Answers and live messages both
 * arrive as loadWithdrawalDetailSuccess, so the slice has one way in for fresh data. Cancelling
 * and changing the account end in a background load, which brings the page up to date even if no
 * live message comes.
 */
import { call, put, select, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { fetchFiatAccountByCurrency } from '@/core/accounts/actions';
import { toLowerCase } from '@/core/amounts';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { stayedHere } from '@/core/location/stayedHere';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { updateWithdrawalDetailsSuccess } from '../accounts/dialog/actions';
import type { FiatWithdrawal } from '../records';
import {
  cancelFiatWithdrawal,
  cancelFiatWithdrawalError,
  cancelFiatWithdrawalSuccess,
  loadWithdrawalDetail,
  loadWithdrawalDetailError,
  loadWithdrawalDetailSuccess,
  subscribeFiatWithdrawalDetailChannel,
  unsubscribeFiatWithdrawalDetailChannel,
} from './actions';
import { fiatWithdrawalDetail } from './slice';

const PATH = '/api/v1/fiat_withdrawals';

export function* watchFiatWithdrawalDetail() {
  // Only one is on screen: what was asked before is no longer wanted.
  yield* takeLatest(loadWithdrawalDetail, endsRefresh(load));
  // Further presses are ignored while a cancellation runs, so it is sent once.
  yield* takeLeading(cancelFiatWithdrawal, cancel);
  // Following another withdrawal ends the former listener.
  yield* takeLatest(subscribeFiatWithdrawalDetailChannel, follow);
  yield* takeEvery(updateWithdrawalDetailsSuccess, showNewAccount);
}

function* load({ payload: { id } }: ActionOf<typeof loadWithdrawalDetail>) {
  // Remembered before the request, to notice later whether the store has changed meanwhile.
  const { fiatWithdrawal: known } = yield* select(fiatWithdrawalDetail.select);
  try {
    const answer = yield* call(get<FiatWithdrawal>, `${PATH}/${segment(id)}`);
    // What was heard of it meanwhile is newer than the answer.
    const { fiatWithdrawal: heard } = yield* select(fiatWithdrawalDetail.select);
    // Compared by reference. If the store held A at the start and a live message put B there, B is
    // kept and the answer dropped; if it still holds A, or nothing, the answer is taken.
    yield* put(loadWithdrawalDetailSuccess({ fiatWithdrawal: heard && heard !== known ? heard : answer }));
  } catch (error) {
    const { message, status } = failureOf(error, 'fetching_data_error');
    // Only a 404 says that the withdrawal does not exist; after other failures a retry makes
    // sense.
    yield* put(loadWithdrawalDetailError({ message, isGone: status === 404 }));
  }
}

/** Whatever the answer, the page shows how it stands now; that of another withdrawal, opened meanwhile, keeps its own. */
function* cancel({ payload: { id, currency } }: ActionOf<typeof cancelFiatWithdrawal>) {
  const isStillHere = stayedHere();
  try {
    const path = `${PATH}/${segment(id)}/cancel`;
    yield* put(cancelFiatWithdrawalSuccess(yield* postOnce<FiatWithdrawal>(path, { currency })));
  } catch (error) {
    const { message } = failureOf(error);
    noticeError(message);
    yield* put(cancelFiatWithdrawalError({ message }));
  }
  // Runs after success and failure alike, since a refused cancellation may mean that the status
  // has moved on.
  if (isStillHere()) yield* put(loadWithdrawalDetail({ id, inBackground: true }));
}

/** The channel tells of it too, but the line may be cut. */
function* showNewAccount() {
  const { fiatWithdrawal } = yield* select(fiatWithdrawalDetail.select);
  // With no withdrawal in the store there is nothing to bring up to date.
  if (fiatWithdrawal) yield* put(loadWithdrawalDetail({ id: fiatWithdrawal.id, inBackground: true }));
}

/** The channel tells of all withdrawals of the user. */
function* follow({ payload: { id } }: ActionOf<typeof subscribeFiatWithdrawalDetailChannel>) {
  function* hear({ fiat_withdrawal: fiatWithdrawal }: SocketMessage<{ fiat_withdrawal: FiatWithdrawal }>) {
    // Without this check, news of another withdrawal would replace the one on screen.
    if (fiatWithdrawal.id !== id) return;
    yield* put(loadWithdrawalDetailSuccess({ fiatWithdrawal }));
    // A changed withdrawal can change the balance too.
    yield* put(fetchFiatAccountByCurrency({ currency: toLowerCase(fiatWithdrawal.currency) }));
  }
  // For user 7 the name is "7:fiat_withdrawal".
  const channel = `${yield* select(selectUserId)}:fiat_withdrawal`;
  yield* hearUntil(unsubscribeFiatWithdrawalDetailChannel, { channel, event: 'updated', callback: hear }, function* () {
    yield* put(loadWithdrawalDetail({ id, inBackground: true }));
  });
}
