/*
 * Places swaps and loads the prices for the chart, in sagas that `untilLogout` wraps. An order
 * goes from its action through `place`, which posts it and puts a success or an error for the
 * slice, then calls back whoever pressed. Price data has a path of its own, on which a newer
 * request cancels the older.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { failureOf, get, postOnce } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import type { SwapOrder } from '../../orders/records';
import {
  createSwap,
  createSwapAmm,
  createSwapAmmLimit,
  createSwapError,
  createSwapSuccess,
  fetchPriceData,
  fetchPriceDataError,
  fetchPriceDataSuccess,
} from './actions';
import { watchPlacedOrders } from './placedOrders';
import type { SwapPriceData } from './records';

const paths = new Map([
  [createSwap.type, '/api/v1/instant_orders'],
  [createSwapAmm.type, '/api/v1/amm_orders'],
  [createSwapAmmLimit.type, '/api/v1/limit_orders'],
]);

type CreateSwap = ActionOf<typeof createSwap | typeof createSwapAmm | typeof createSwapAmmLimit>;

export const watchSwapCreate = untilLogout(function* () {
  // One for all three: a second press places no second swap, of whatever kind.
  yield* takeLeading([createSwap, createSwapAmm, createSwapAmmLimit], place);
  yield* takeLatest(fetchPriceData, loadPriceData);
  yield* watchPlacedOrders();
});

function* place({ type, payload }: CreateSwap) {
  // The callbacks are for the app and stay out of the body; all other fields are sent as they
  // came.
  const { afterSuccess, afterFailure, ...order } = payload;
  let swap: SwapOrder;
  try {
    swap = yield* postOnce<SwapOrder>(paths.get(type) as string, order);
  } catch (caught) {
    const { message: error } = failureOf(caught);
    yield* put(createSwapError({ error }));
    return afterFailure?.({ error });
  }
  // Outside the `try`, so an `afterSuccess` that throws does not turn a placed swap into a failed
  // one. The state holds the swap before the callback runs.
  yield* put(createSwapSuccess({ swap }));
  afterSuccess?.({ swapRef: swap.ref });
}

function* loadPriceData({ payload }: ActionOf<typeof fetchPriceData>) {
  const { token0, token1, timeWindow: time_window } = payload;
  try {
    const priceData = yield* call(get<SwapPriceData>, '/api/v1/tickers/price_data', { token0, token1, time_window });
    yield* put(fetchPriceDataSuccess({ priceData }));
  } catch (error) {
    reportError(error); // the chart says that it has nothing to show
    yield* put(fetchPriceDataError());
  }
}
