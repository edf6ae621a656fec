import { call, put, select, take, takeLatest, takeLeading } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { Action } from '@/core/store';
import { noticeError } from '@/core/toast';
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
import { withdrawalCoinDetails } from './slice';

type List = 'coin_withdrawals' | 'coin_gifts';
type OfOne = Action<{ id: number; refreshingScreen?: string }>;

export function* watchWithdrawalCoinDetails() {
  // Only one is on screen: what was asked before is no longer wanted.
  yield* takeLatest([fetchCoinWithdrawal, fetchCoinGift], endsRefresh(load));
  yield* takeLeading([cancelCoinWithdrawal, cancelCoinGift], cancel);
  yield* takeLatest(
    subscribeWithdrawalChanges,
    follow,
    'coin_withdrawals',
    unsubscribeWithdrawalChanges.type,
    fetchCoinWithdrawal,
  );
  yield* takeLatest(subscribeCoinGiftChanges, follow, 'coin_gifts', unsubscribeCoinGiftChanges.type, fetchCoinGift);
}

const pathOf = ({ type, payload: { id } }: OfOne) => {
  const list: List = type === fetchCoinGift.type || type === cancelCoinGift.type ? 'coin_gifts' : 'coin_withdrawals';
  return `/api/v1/${list}/${segment(id)}`;
};

function* load(asked: OfOne) {
  try {
    yield* put(sentCoinLoaded(yield* call(get<SentCoin>, pathOf(asked))));
  } catch (error) {
    yield* put(sentCoinNotLoaded({ message: failureOf(error, 'fetching_data_error').message }));
  }
}

function* cancel(asked: OfOne) {
  try {
    yield* postOnce(`${pathOf(asked)}/cancel`, {});
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  yield* put(cancelEnded());
}

function* follow(list: List, end: string, fetch: typeof fetchCoinGift) {
  const channel = `${yield* select(selectUserId)}:${list}`;
  yield* hearUntil<SentCoin>(end, { channel, event: 'updated', callback: hear }, function* () {
    if ((yield* select(withdrawalCoinDetails.select)).loading) yield* take([sentCoinLoaded, sentCoinNotLoaded]);
    const { withdrawalItem: shown } = yield* select(withdrawalCoinDetails.select);
    if (shown) yield* put(fetch({ id: shown.id }));
  });
}

function* hear({ channel, event, ...changed }: SocketMessage<SentCoin>) {
  yield* put(sentCoinChanged(changed as SentCoin));
}
