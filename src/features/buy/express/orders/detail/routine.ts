/*
 * Answers each request for an order with a call to the server and puts either the order or a
 * failure message into the store.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import type { AmmOrder } from '../../records';
import {
  getVantorixExpressOrderDetail,
  getVantorixExpressOrderDetailFailed,
  getVantorixExpressOrderDetailSuccess,
} from '../actions';

export const watchVantorixExpressDetail = untilLogout(function* () {
  // A newer request cancels the one still running, so a late answer for an earlier ref can't
  // overwrite the order asked for last.
  yield* takeLatest(getVantorixExpressOrderDetail, load);
});

function* load({ payload: ref }: ActionOf<typeof getVantorixExpressOrderDetail>) {
  try {
    const order = yield* call(get<AmmOrder>, `/api/v1/amm_orders/${segment(ref)}`);
    yield* put(getVantorixExpressOrderDetailSuccess(order));
  } catch (error) {
    // Caught here, a failed request ends as an action and leaves the watcher running for the next
    // one.
    yield* put(getVantorixExpressOrderDetailFailed(failureOf(error, 'fetching_data_error').message));
  }
}
