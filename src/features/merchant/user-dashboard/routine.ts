/*
 * Loads the user's charges for one side, payer or merchant, and keeps the list current from pushed
 * news. A load action runs one request and ends in a success or an error action. While the page is
 * subscribed, a charge that is heard goes out as an update action naming the side the user is on,
 * and the reducers decide whether the list takes it.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { followForEachPage } from '@/core/market/followForEachPage';
import { selectCurrentUserName } from '@/core/session';
import type { ActionOf } from '@/core/store';
import { followCharges, showOwnPayments } from '../charge-news';
import type { ChargePage } from '../dashboard/records';
import type { MerchantCharge } from '../payment/records';
import {
  loadMerchantCharges,
  loadMerchantChargesError,
  loadMerchantChargesSuccess,
  subscribeMerchantCharges,
  unsubscribeMerchantCharges,
  updateMerchantCharge,
} from './actions';

export function* watchPaymentGatewayUserDashboard() {
  // A newer load cancels the one still running, so the answer for a tab already left is not
  // stored.
  yield* takeLatest(loadMerchantCharges, load);
  yield* followForEachPage(subscribeMerchantCharges, unsubscribeMerchantCharges, () => followCharges(hear));
}

function* load({ payload }: ActionOf<typeof loadMerchantCharges>) {
  // Only these two words can reach the path: whatever is not 'payer' reads the merchant side.
  const side = payload.perpective === 'payer' ? 'payer' : 'merchant';
  try {
    const query = { ...payload, per_page: 10 };
    const data = yield* call(get<ChargePage>, `/api/v1/${side}/merchant_charges`, query);
    yield* put(loadMerchantChargesSuccess({ data }));
    if (side === 'payer' && data.merchant_charges.length > 0) yield* showOwnPayments();
  } catch (error) {
    yield* put(loadMerchantChargesError({ message: failureOf(error).message }));
  }
}

function* hear(charge: MerchantCharge) {
  const isPayer = charge.payer_username === (yield* select(selectCurrentUserName));
  yield* put(updateMerchantCharge({ charge, perpective: isPayer ? 'payer' : 'merchant' }));
}
