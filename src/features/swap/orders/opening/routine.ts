/*
 * Loads the open orders and keeps them current from live news. A load replaces the list in the
 * slice; a piece of news is first checked against that list and then merged into it as a partial
 * change. Either way the slice is written before the event pool.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { handleSwapOrderUpdate, setSwapOrdersToEventPool, TAB_STATUSES } from '@/core/market';
import { followForEachPage } from '@/core/market/followForEachPage';
import type { ActionOf } from '@/core/store';
import { followSwapOrders } from '../followSwapOrders';
import { normalizedSwapOrders } from '../normalizedSwapOrders';
import type { SwapOrder, SwapOrderPage } from '../records';
import { isOpenOrder } from '../standing';
import { loadSwaps, swapUpdates } from './actions';
import { selectSwapOpeningOrdersState } from './slice';

export function* watchSwapOpeningOrders() {
  // Both kinds of load share one takeLatest: a newer one cancels one that still waits, so an older
  // answer cannot overwrite a later one.
  yield* takeLatest([loadSwaps.request, loadSwaps.fetch], load);
  yield* followForEachPage(swapUpdates.subscribe, swapUpdates.unsubscribe, () => followSwapOrders(hear));
}

/**
 * A failed load puts only its error; the orders already in the slice stay.
 */
function* load({ payload: { perPage: per_page } }: ActionOf<typeof loadSwaps.request>) {
  const query = { tab_status: TAB_STATUSES.opening, per_page };
  try {
    const orders = normalizedSwapOrders(yield* call(get<SwapOrderPage>, '/api/v1/swap_orders', query));
    yield* put(loadSwaps.requestSuccess(orders));
    setSwapOrdersToEventPool(orders);
  } catch (error) {
    yield* put(loadSwaps.requestError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

function* hear(order: SwapOrder) {
  // Being known is enough to pass, so an order in the list still gets the news that it has ended.
  const { swaps } = yield* select(selectSwapOpeningOrdersState);
  // An old order can change too, when somebody follows it: that makes it no open one.
  if (!swaps[order.ref] && !isOpenOrder(order)) return;
  yield* put(swapUpdates.updateSwap(yield* normalizedCallbackSwapOrder(order)));
  handleSwapOrderUpdate(order);
}

/** What an order changes in the list: a new one stands on top, a known one keeps its place. */
function* normalizedCallbackSwapOrder(order: SwapOrder) {
  const { swapRefs, swapTimestamps, swaps } = yield* select(selectSwapOpeningOrdersState);
  // In an empty list the 0 lets an order of any age in. If the first one dates from 1_700_000_000,
  // an unknown one from 1_699_999_999 is older: it gets into swaps but not into swapRefs. An equal
  // time counts as new.
  const isOlder = order.created_at_timestamp < (swapTimestamps[0] ?? 0);
  const isNew = !swapRefs.includes(order.ref) && !isOlder;
  // Refs and timestamps grow together, so that the same index means the same order in both. When
  // isNew is false the spread adds nothing and both arrays stay as they are.
  return {
    swaps: { ...swaps, [order.ref]: order },
    ...(isNew && {
      swapRefs: [order.ref, ...swapRefs],
      swapTimestamps: [order.created_at_timestamp, ...swapTimestamps],
    }),
  };
}
