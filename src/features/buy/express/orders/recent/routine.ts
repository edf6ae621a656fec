/*
 * Fetches the newest orders on request and hands the list or an error text to the slice.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import { untilLogout } from '@/core/store';
import {
  getVantorixExpressRecentOrders,
  getVantorixExpressRecentOrdersFailed,
  getVantorixExpressRecentOrdersSuccess,
} from '../actions';
import { getExpressOrders } from '../listRequest';

export const watchVantorixExpressRecentOrders = untilLogout(function* () {
  yield* takeLatest(getVantorixExpressRecentOrders, load);
});

/** One more than is shown: it tells that there are others. */
const WANTED = { page: 1, per_page: 4, hide_cancelled: true } as const;

/**
 * Takes no payload: whether a load runs in the background matters to the slice alone, and the
 * request is the same.
 */
function* load() {
  try {
    // A missing list counts as no orders, not as a failure.
    const { amm_orders = [] } = yield* call(getExpressOrders, WANTED);
    yield* put(getVantorixExpressRecentOrdersSuccess(amm_orders));
  } catch (error) {
    yield* put(getVantorixExpressRecentOrdersFailed(failureOf(error, 'fetching_data_error').message));
  }
}
