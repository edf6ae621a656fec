/*
 * Loads the order history and keeps it current with live news. Orders go into the event pool,
 * while the slice learns only of loading, errors and paging. News of a listed order updates it in
 * place; an unlisted one is added, fetched with the first page or passed over, depending on the
 * view.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import {
  EventPool,
  handleSwapHistoryOrdersUpdate,
  selectSwapHistorySwapItemFromEventPool,
  setSwapHistoryOrdersToEventPool,
} from '@/core/market';
import { followForEachPage } from '@/core/market/followForEachPage';
import type { ActionOf } from '@/core/store';
import { DEFAULT_HISTORY_ITEM_PER_PAGE } from '../../quote/rules';
import { followSwapOrders } from '../followSwapOrders';
import { normalizedSwapOrders } from '../normalizedSwapOrders';
import type { SwapOrder, SwapOrderPage } from '../records';
import {
  loadSwaps,
  loadSwapsError,
  loadSwapsSuccess,
  setSwapHistoryFilters,
  setSwapHistoryTabStatus,
  subscribeSwapUpdates,
  unsubscribeSwapUpdates,
} from './actions';
import { fitsHistory } from './fitsHistory';
import { selectSwapHistoryState } from './slice';

export function* watchSwapHistory() {
  // One for all: what was on its way for another tab or pair is no longer wanted.
  yield* takeLatest([loadSwaps, setSwapHistoryTabStatus, setSwapHistoryFilters], function* (action) {
    // A change of tab or pair only empties the pool here and cancels a running load; the new
    // orders need a `loadSwaps` of their own.
    if (action.type === loadSwaps.type) yield* loadAndEndRefresh(action as ActionOf<typeof loadSwaps>);
    else setSwapHistoryOrdersToEventPool();
  });
  yield* followForEachPage(subscribeSwapUpdates, unsubscribeSwapUpdates, () => followSwapOrders(hear));
}

function* load({ payload: { page = 1 } }: ActionOf<typeof loadSwaps>) {
  const { tabStatus, filters } = yield* select(selectSwapHistoryState);
  const [source_coin, destination_coin] = filters.pair?.split('_') ?? [];
  const query = { tab_status: tabStatus, page, per_page: DEFAULT_HISTORY_ITEM_PER_PAGE, source_coin, destination_coin };
  try {
    const answer = yield* call(get<SwapOrderPage>, '/api/v1/swap_orders', query);
    // The pool is filled before loading ends. The other way round, the list would briefly show its
    // empty box.
    setSwapHistoryOrdersToEventPool(normalizedSwapOrders(answer), tabStatus);
    yield* put(loadSwapsSuccess(answer));
  } catch (error) {
    yield* put(loadSwapsError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}
const loadAndEndRefresh = endsRefresh(load);

function* hear(order: SwapOrder) {
  const known = selectSwapHistorySwapItemFromEventPool(order.ref);
  // The followed tab drops what is no longer followed.
  if (known) return handleSwapHistoryOrdersUpdate(order, known.is_followed !== order.is_followed);
  const history = yield* select(selectSwapHistoryState);
  // Before any load has succeeded there is no `meta`, which counts as page 1.
  const isFirstPage = (history.meta?.current_page ?? 1) === 1;
  if (!isFirstPage || history.loading || !fitsHistory(order, history)) return;
  // With an empty list this is 0, so the order goes straight in. If the newest is from
  // 1,700,000,000, an order of that second or later is added directly, and one from 5 causes a
  // reload.
  const newest = EventPool.swapHistory.getState().swapTimestamps[0] ?? 0;
  if (order.created_at_timestamp >= newest) handleSwapHistoryOrdersUpdate(order);
  else yield* put(loadSwaps({})); // the server knows its place among the others
}
