/*
 * Loads a payment for whoever has its link, signed in or not. The answer goes to the store; a
 * failure shows a notice, and leads away from the page only when this payment isn't there to read
 * yet.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { MerchantCharge } from '../../payment/records';
import { loadMerchantPayment, loadMerchantPaymentSuccess } from './actions';
import { merchantPaymentInfoConfirmation } from './slice';

export function* watchMerchantPaymentInfoConfirmation() {
  yield* takeLatest(loadMerchantPayment, load);
}

function* load({ payload: { ref } }: ActionOf<typeof loadMerchantPayment>) {
  const isStillHere = stayedHere();
  try {
    const path = `/api/v1/payer/merchant_charges/anonymous/${segment(ref)}`;
    const charge = yield* call(get<MerchantCharge>, path);
    // The seconds that remain count from the moment of the answer, so that moment is kept beside
    // them: the countdown is given both.
    yield* put(loadMerchantPaymentSuccess({ data: { ...charge, known_at: Date.now() } }));
  } catch (error) {
    // Who reads a payment keeps it when it could not be looked at again.
    const { merchantPayment } = yield* select(merchantPaymentInfoConfirmation.select);
    if (isStillHere() && merchantPayment?.ref !== ref) yield* put(stateGo({ type: 'root.landing' }));
    noticeError(failureOf(error).message);
  }
}
