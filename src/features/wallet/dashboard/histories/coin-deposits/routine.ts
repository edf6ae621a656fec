/*
 * Connects the deposit slice to the server. A load request becomes an HTTP call that ends in a
 * success or an error action, while a subscription listens to the user's personal channel and
 * passes deposit news on as onUpdateDeposit.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { selectUserId } from '@/core/session';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import {
  loadCoinDeposits,
  loadDepositError,
  loadDepositSuccess,
  onUpdateDeposit,
  subscribeCoinDepositUpdates,
  unsubscribeCoinDepositUpdates,
} from './actions';
import type { CoinDeposit, CoinDepositPage } from './records';

export function* watchCoinDepositHistory() {
  // A newer request cancels the one still running, so a slow answer for an earlier coin or page
  // cannot overwrite the later list.
  yield* takeLatest(loadCoinDeposits, onLoadCoinDeposits);
  yield* takeEvery(subscribeCoinDepositUpdates, onSubscribeCoinDepositUpdates);
}

function* onLoadCoinDeposits({ payload: { coinCurrency, address, page } }: ActionOf<typeof loadCoinDeposits>) {
  // A missing page, or 0, becomes 1, and an empty address counts as none.
  const query = { page: page || 1, address: address || undefined, coin_currency: coinCurrency };
  try {
    yield* put(loadDepositSuccess(yield* call(get<CoinDepositPage>, '/api/v1/coin_deposits', query)));
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(loadDepositError(error));
  }
}

function* onSubscribeCoinDepositUpdates() {
  // User 3 listens on "3:personal".
  const channel = `${yield* select(selectUserId)}:personal`;
  yield* hearUntil(unsubscribeCoinDepositUpdates, { channel, event: 'event', callback: hear });
}

function* hear({ topic, deposit }: SocketMessage<{ topic: string; deposit?: CoinDeposit }>) {
  // Other topics share this channel and are passed over. Coin and address are not checked here;
  // the slice does that.
  if (deposit && (topic === 'deposit_created' || topic === 'deposit_updated')) yield* put(onUpdateDeposit(deposit));
}
