/*
 * Talks to the exchange for the history of sent coins: it loads a page, cancels, follows live
 * changes and asks for a file. The slice handles each load action first and notes in shown which
 * page is wanted; load then reads it from there. A finished cancel, or a live message about a
 * record that is not listed, dispatches the load action again for that same page.
 */
import { call, put, select, take, takeEvery, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, post, postOnce, segment } from '@/core/http';
import { selectUserId } from '@/core/session';
import { type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { setCoinGiftNotSeenLuckyGift } from '../../../coin/withdrawal/actions';
import type { CoinGiftPage, CoinWithdrawalPage } from '../../../coin/withdrawal/records';
import { isCoinGift, type SentCoin } from '../../../coin/withdrawal/standing';
import {
  cancelCoinGift,
  cancelCoinWithdrawal,
  cancelEnded,
  fetchCoinGifts,
  fetchCoinGiftsSuccess,
  loadWithdrawalList,
  loadWithdrawalListSuccess,
  loadWithdrawalsError,
  requestDownloadWithdrawals,
  requestDownloadWithdrawalsSuccess,
  subscribeWithdrawalChanges,
  unSubscribeWithdrawalChanges,
  withdrawalChanged,
} from './actions';
import { coinWithdrawalHistory } from './slice';

/**
 * These names serve as path segments and as the ends of channel names, so they have to match the
 * exchange's spelling.
 */
type List = 'coin_withdrawals' | 'coin_gifts';

export function* watchCoinWithdrawalHistory() {
  // One list is on screen: a late answer must not show another.
  yield* takeLatest([loadWithdrawalList, fetchCoinGifts], load);
  // Several rows can be cancelled at the same time, each in a run of its own; the bound list name
  // comes before the action in the arguments.
  yield* takeEvery(cancelCoinWithdrawal, cancel, 'coin_withdrawals');
  yield* takeEvery(cancelCoinGift, cancel, 'coin_gifts');
  // A second subscribe cancels the first run, whose finally block lets its channels go, so none is
  // heard twice.
  yield* takeLatest(subscribeWithdrawalChanges, follow);
  // Further presses are ignored while a request for a file is still running.
  yield* takeLeading(requestDownloadWithdrawals, askForFile);
}

/**
 * Takes no payload: reducers run before sagas, so shown already holds the kind, coin and page of
 * the action that started this, with the default page filled in.
 */
function* load() {
  const { shown } = yield* select(coinWithdrawalHistory.select);
  if (!shown) return;
  const query = { coin_currency: shown.coin, page: shown.page };
  try {
    if (shown.kind === 'coin_gift')
      yield* put(fetchCoinGiftsSuccess(yield* call(get<CoinGiftPage>, '/api/v1/coin_gifts', query)));
    else yield* put(loadWithdrawalListSuccess(yield* call(get<CoinWithdrawalPage>, '/api/v1/coin_withdrawals', query)));
  } catch (error) {
    yield* put(loadWithdrawalsError({ message: failureOf(error, 'fetching_data_error').message }));
  }
}

/**
 * Dispatches the load action instead of calling load, so that the slice marks the list as loading
 * and takeLatest drops an older load still under way.
 */
function* loadAgain() {
  const { shown } = yield* select(coinWithdrawalHistory.select);
  if (!shown) return;
  const { kind, coin, page } = shown;
  yield* put(
    kind === 'coin_gift'
      ? fetchCoinGifts({ coin_currency: coin, page })
      : loadWithdrawalList({ coinCurrency: coin, page }),
  );
}

/** Whatever the answer, the list shows how it stands now. */
function* cancel(list: List, { payload: { id } }: ActionOf<typeof cancelCoinWithdrawal>) {
  try {
    yield* postOnce(`/api/v1/${list}/${segment(id)}/cancel`, {});
    if (list === 'coin_gifts') yield* put(setCoinGiftNotSeenLuckyGift(null));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  // Stands after the catch, so a refused cancel frees the buttons and reloads the list too.
  yield* put(cancelEnded({ id }));
  yield* call(loadAgain);
}

/**
 * Hears both lists, whichever is open, and leaves it to hear to sort the messages out. After
 * subscribing it just waits; unsubscribing, a newer subscribe or a cancelled routine all lead to
 * the finally block.
 */
function* follow() {
  const id = yield* select(selectUserId);
  // Filled one by one, so if the second subscription fails the first is still released.
  const releases: (() => void)[] = [];
  try {
    for (const list of ['coin_withdrawals', 'coin_gifts'])
      releases.push(yield* subscribe<SentCoin>({ channel: `${id}:${list}`, event: 'updated', callback: hear }));
    yield* take(unSubscribeWithdrawalChanges);
  } finally {
    for (const release of releases) release();
  }
}

/** One that is new moves all others down, over the pages. */
function* hear({ channel, event, ...message }: SocketMessage<SentCoin>) {
  const changed = message as SentCoin;
  const { shown, coinWithdrawals, coinGifts } = yield* select(coinWithdrawalHistory.select);
  const isGift = isCoinGift(changed);
  // With no list open, shown?.coin is undefined and the message is dropped here, which also makes
  // shown.kind below valid.
  if (changed.coin_currency !== shown?.coin || isGift !== (shown.kind === 'coin_gift')) return;
  // Looks at the open page alone: a record from another page counts as not listed and causes a
  // reload as well.
  const isListed = (isGift ? coinGifts : coinWithdrawals).some(one => one.id === changed.id);
  if (isListed) yield* put(withdrawalChanged(changed));
  else yield* call(loadAgain);
}

function* askForFile({ payload }: ActionOf<typeof requestDownloadWithdrawals>) {
  // Without a type, withdrawals are meant.
  const list: List = payload.selectedWithdrawalType === 'coin_gift' ? 'coin_gifts' : 'coin_withdrawals';
  try {
    yield* call(post, `/api/v1/${list}/download`, { status: payload.status });
    yield* put(requestDownloadWithdrawalsSuccess());
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}
