/*
 * Loads one page of past orders when it is asked for and reports the outcome to the history slice
 * as success or failure.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import {
  getVantorixExpressHistoricalOrders,
  getVantorixExpressHistoricalOrdersFailed,
  getVantorixExpressHistoricalOrdersSuccess,
} from '../actions';
import { getExpressOrders } from '../listRequest';
import { PER_PAGE } from './slice';

export const watchVantorixExpressHistory = untilLogout(function* () {
  // A new request cancels the one still running, so a slow answer for page 2 cannot overwrite page
  // 3.
  yield* takeLatest(getVantorixExpressHistoricalOrders, endsRefresh(load));
});

function* load({ payload }: ActionOf<typeof getVantorixExpressHistoricalOrders>) {
  const { page = 1 } = payload ?? {};
  try {
    // An answer without orders becomes an empty list, which the slice can tell from null, its mark
    // for nothing loaded.
    const { amm_orders: orders = [], meta = {} } = yield* call(getExpressOrders, { page, per_page: PER_PAGE });
    yield* put(getVantorixExpressHistoricalOrdersSuccess({ orders, meta }));
  } catch (error) {
    yield* put(getVantorixExpressHistoricalOrdersFailed(failureOf(error, 'fetching_data_error').message));
  }
}
