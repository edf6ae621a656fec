/*
 * Carries the history between the server and the store. A load request becomes one HTTP call,
 * whose answer or failure is put back for the slice. A request to follow a channel starts a
 * listener that puts what it hears as updates.
 */
import { call, put, select, takeEvery, takeLatest } from 'typed-redux-saga';
import { isFiatCurrency, toLowerCase } from '@/core/amounts';
import { selectServerEnv } from '@/core/env';
import { failureOf, get } from '@/core/http';
import { logUserOut } from '@/core/session/actions';
import { hearUntil, type SocketMessage } from '@/core/socket';
import type { ActionOf, RootState } from '@/core/store';
import {
  loadTransactionError,
  loadTransactionList,
  loadTransactionSuccess,
  onUpdateTransaction,
  subscribeTransactionChanges,
  unsubscribeTransactionChanges,
} from './actions';
import type { CoinTransaction, TransactionPage } from './records';

export function* watchTransactionHistory() {
  // The latest alone: a late answer must not show one wallet's changes in another.
  yield* takeLatest(loadTransactionList, load);
  yield* takeEvery(subscribeTransactionChanges, follow);
}

function* load({ payload: { coinCurrency, page = 1 } }: ActionOf<typeof loadTransactionList>) {
  const ownMoney = yield* select((state: RootState) => selectServerEnv(state, 'current_currency'));
  // The server's current currency counts as money too, whatever the case of its letters. Money and
  // coins have separate endpoints, which also name the currency parameter differently.
  const isFiat = toLowerCase(coinCurrency) === toLowerCase(ownMoney) || isFiatCurrency(coinCurrency);
  try {
    const answer = isFiat
      ? yield* call(get<TransactionPage>, '/api/v1/fiat_transactions', { currency: coinCurrency, page })
      : yield* call(get<TransactionPage>, '/api/v1/coin_transactions', { coin_currency: coinCurrency, page });
    yield* put(loadTransactionSuccess(answer));
  } catch (thrown) {
    // Caught here because an uncaught error in a forked task would end the watcher as well, and no
    // later request would be heard.
    const error = failureOf(thrown);
    yield* put(loadTransactionError({ error }));
  }
}

function* follow({ payload: channel }: ActionOf<typeof subscribeTransactionChanges>) {
  // The unsubscribe action names no channel, so it can't pick out one of several that are
  // followed.
  yield* hearUntil([unsubscribeTransactionChanges, logUserOut], {
    channel,
    event: 'update_coin_transaction',
    callback: changed,
  });
}

function* changed(message: SocketMessage<CoinTransaction>) {
  yield* put(onUpdateTransaction(message));
}
