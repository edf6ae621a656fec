/*
 * Serves the actions of the details page: it loads a record, cancels it and follows its changes
 * over the socket, for withdrawals and gifts alike. The action type picks the path for load and
 * cancel, while a Followed tells follow which channel to hear. Results return as actions that the
 * slice reduces, and load and follow read that slice to weigh an answer against what was heard.
 * Cancelling brings no new record itself: cancelEnded clears a flag, upon which the page's hook
 * loads again.
 */
import { call, put, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { Action, ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { setCoinGiftNotSeenLuckyGift } from '../actions';
import type { SentCoin } from '../standing';
import {
  cancelCoinGift,
  cancelCoinWithdrawal,
  cancelEnded,
  fetchCoinGift,
  fetchCoinWithdrawal,
  sentCoinChanged,
  sentCoinLoaded,
  sentCoinNotLoaded,
  subscribeCoinGiftChanges,
  subscribeWithdrawalChanges,
  unsubscribeCoinGiftChanges,
  unsubscribeWithdrawalChanges,
} from './actions';
import { isSame, withdrawalCoinDetails } from './slice';

type List = 'coin_withdrawals' | 'coin_gifts';
type OfOne = Action<{ id: number; refreshingScreen?: string }>;

/**
 * What differs between the two kinds when following: the list in the channel name, the action type
 * that ends the listening, and the fetch that catches up.
 */
interface Followed {
  list: List;
  end: string;
  fetch: typeof fetchCoinGift;
}
const ofWithdrawals: Followed = {
  list: 'coin_withdrawals',
  end: unsubscribeWithdrawalChanges.type,
  fetch: fetchCoinWithdrawal,
};
const ofGifts: Followed = { list: 'coin_gifts', end: unsubscribeCoinGiftChanges.type, fetch: fetchCoinGift };

export function* watchWithdrawalCoinDetails() {
  // Only one is on screen: what was asked before is no longer wanted.
  yield* takeLatest([fetchCoinWithdrawal, fetchCoinGift], endsRefresh(load));
  // While one cancel is under way further ones are dropped, so a double press posts once.
  yield* takeLeading([cancelCoinWithdrawal, cancelCoinGift], cancel);
  yield* takeLatest(subscribeWithdrawalChanges, follow, ofWithdrawals);
  yield* takeLatest(subscribeCoinGiftChanges, follow, ofGifts);
}

/**
 * A gift action with id 15 gives /api/v1/coin_gifts/15; a type that is not one of the two gift
 * actions falls to the withdrawals.
 */
const pathOf = ({ type, payload: { id } }: OfOne) => {
  const list: List = type === fetchCoinGift.type || type === cancelCoinGift.type ? 'coin_gifts' : 'coin_withdrawals';
  return `/api/v1/${list}/${segment(id)}`;
};

function* load(asked: OfOne) {
  // Remembered before the request, to tell afterwards whether the stored record was replaced in
  // the meantime.
  const { withdrawalItem: known } = yield* select(withdrawalCoinDetails.select);
  try {
    const answer = yield* call(get<SentCoin>, pathOf(asked));
    // What was heard of it meanwhile is newer than the answer.
    const { withdrawalItem: heard } = yield* select(withdrawalCoinDetails.select);
    // The comparison is by reference: a different object of the same id and kind must have come
    // over the socket during the request. If "processing" was heard while an "unconfirmed" answer
    // was on its way, "processing" stays.
    yield* put(sentCoinLoaded(heard && heard !== known && isSame(heard, answer) ? heard : answer));
  } catch (error) {
    yield* put(sentCoinNotLoaded({ message: failureOf(error, 'fetching_data_error').message }));
  }
}

function* cancel(asked: OfOne) {
  try {
    yield* postOnce(`${pathOf(asked)}/cancel`, {});
    if (asked.type === cancelCoinGift.type) yield* put(setCoinGiftNotSeenLuckyGift(null));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  // Stands after the catch so that it is put on success and failure alike; otherwise the page
  // would stay in its cancelling state.
  yield* put(cancelEnded());
}

function* follow({ list, end, fetch }: Followed, { payload: { id } }: ActionOf<typeof subscribeCoinGiftChanges>) {
  // For user 3 and gifts this is "3:coin_gifts".
  const channel = `${yield* select(selectUserId)}:${list}`;
  yield* hearUntil<SentCoin>(end, { channel, event: 'updated', callback: hear }, function* () {
    // On a slow line the first answer is better than none.
    if ((yield* select(withdrawalCoinDetails.select)).loading) yield* take([sentCoinLoaded, sentCoinNotLoaded]);
    // A fetch put during a running load would cancel it through takeLatest, hence the wait above.
    // If that load failed and another record is still stored, the ids differ and nothing is asked
    // again, so the error stays on screen.
    const { withdrawalItem: shown } = yield* select(withdrawalCoinDetails.select);
    if (shown?.id === id) yield* put(fetch({ id }));
  });
}

/**
 * The message carries channel and event beside the fields of the record; they are split off so
 * that they don't end up in the store.
 */
function* hear({ channel, event, ...changed }: SocketMessage<SentCoin>) {
  yield* put(sentCoinChanged(changed as SentCoin));
}
