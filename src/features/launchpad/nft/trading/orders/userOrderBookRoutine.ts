/*
 * Loads the user's orders for the open project's NFT, follows news of them and stops an order on
 * request. A load or a poll ends in loadUserOrderBookSuccess, which fills the slice. For a
 * signed-in user a load also starts following: news of an order in this NFT then leads to a poll
 * of the same selection and a refresh of the balances.
 */
import { call, put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { fetchAllCoinAccounts } from '@/core/accounts/actions';
import { reportError } from '@/core/analytics';
import { failureOf, get, putOnce, segment } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { selectIsLoggedIn } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { joinSwapOrders } from '@/features/swap/orders/followSwapOrders';
import type { SwapOrder } from '@/features/swap/orders/records';
import { selectProjectNftName } from '../../store/projectSlice';
import {
  cancelOrder,
  loadUserOrderBook,
  loadUserOrderBookSuccess,
  pollUserOrderBook,
  unsubscribeOrderBookUpdates,
} from '../actions';

interface Answer {
  limit_orders?: SwapOrder[];
  swap_orders?: SwapOrder[];
  meta?: PagingMeta;
}

export function* watchArtuvoUserOrderBook() {
  // What was asked for last counts: a late answer would show the orders of another tab.
  yield* takeLatest([loadUserOrderBook, pollUserOrderBook], handleLoadUserOrderBook);
  // A new load cancels the previous follower, so news is answered with the latest selection. Polls
  // are left out, because followOrders puts them itself and would be restarted by its own work.
  yield* takeLatest(loadUserOrderBook, followOrders);
  yield* takeEvery(cancelOrder, handleCancelOrder);
}

function* handleLoadUserOrderBook({ payload }: ActionOf<typeof loadUserOrderBook>) {
  const { type, tabStatus, page } = payload;
  const nftName = yield* select(selectProjectNftName);
  const [source_coin, destination_coin] = type === 'buy' ? ['usdt', nftName] : [nftName, 'usdt'];
  // The tab decides both the path and the field of the answer that holds the orders; the two
  // choices must stay in step.
  const path = tabStatus === 'opening' ? '/api/v1/limit_orders' : '/api/v1/swap_orders';
  try {
    const answer = yield* call(get<Answer>, path, { source_coin, destination_coin, tab_status: tabStatus, page });
    const data = (tabStatus === 'opening' ? answer.limit_orders : answer.swap_orders) ?? [];
    yield* put(loadUserOrderBookSuccess({ meta: answer.meta, data }));
  } catch (error) {
    reportError(error); // the list stays, and is asked for again with the next news
  }
}

/** Orders are filled and cancelled by the exchange, whenever it comes to that. The list stands beside the order book. */
function* followOrders({ payload }: ActionOf<typeof loadUserOrderBook>) {
  if (!(yield* select(selectIsLoggedIn))) return;
  const release = yield* joinSwapOrders(function* ({ source_coin, destination_coin }) {
    const nftName = yield* select(selectProjectNftName);
    // News of other coins doesn't touch this list.
    if (![source_coin, destination_coin].includes(nftName)) return;
    yield* put(pollUserOrderBook(payload));
    yield* put(fetchAllCoinAccounts({}));
  });
  try {
    // Waiting here keeps the subscription alive. The finally block also runs when takeLatest
    // cancels this saga, so no subscription is left behind.
    yield* take(unsubscribeOrderBookUpdates);
  } finally {
    release();
  }
}

/**
 * The outcome goes back through the callbacks; asking for the list again is left to the caller.
 */
function* handleCancelOrder({ payload: { ref, afterSuccess, afterFailure } }: ActionOf<typeof cancelOrder>) {
  try {
    yield* putOnce(`/api/v1/limit_orders/${segment(ref)}/stop`, {});
  } catch (error) {
    return afterFailure?.(failureOf(error, 'other_something_went_wrong').message);
  }
  afterSuccess?.();
}
