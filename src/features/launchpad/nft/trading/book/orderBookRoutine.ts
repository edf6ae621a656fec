/*
 * Brings the order book into the store in two ways: whole, by request, and side by side, as news
 * over the socket. Both end in `loadOrderBookSuccess`, which replaces the sides it is given.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get, segment } from '@/core/http';
import { hearUntil, type SocketMessage } from '@/core/socket';
import { selectProjectNftName } from '../../store/projectSlice';
import {
  loadOrderBook,
  loadOrderBookSuccess,
  pollOrderBook,
  subscribeOrderBookUpdates,
  unsubscribeOrderBookUpdates,
} from '../actions';
import type { NftOrderBook } from '../records';

export function* watchArtuvoOrderBook() {
  // One watcher for both actions: whichever comes last cancels a request that still runs, so an
  // older answer can't overwrite a newer one.
  yield* takeLatest([loadOrderBook, pollOrderBook], load);
  yield* takeLatest(subscribeOrderBookUpdates, follow);
}

function* load() {
  const nftName = yield* select(selectProjectNftName);
  try {
    const data = yield* call(get<NftOrderBook>, `/api/v1/artuvo/order_books/${segment(nftName)}`);
    // Another project may have been opened meanwhile.
    if ((yield* select(selectProjectNftName)) === nftName) yield* put(loadOrderBookSuccess({ data }));
  } catch (error) {
    reportError(error); // the levels stay, and the next news bring all of them
  }
}

function* follow() {
  const channel = `artuvo_order_book_${yield* select(selectProjectNftName)}`;
  yield* hearUntil(unsubscribeOrderBookUpdates, { channel, event: 'update', callback: hear });
}

/**
 * A message may bring one side alone. The other is then undefined, and the slice keeps what it
 * has.
 */
function* hear({ buy, sell }: SocketMessage<Partial<NftOrderBook>>) {
  yield* put(loadOrderBookSuccess({ data: { buy, sell } }));
}
