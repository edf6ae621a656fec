/*
 * Loads the product into the slice, and turns an order into a charge whose payment page it then
 * opens. Both sagas call stayedHere before their request and ask its answer afterwards, so a
 * reader who has moved on is not pulled away. Failures end up as notices.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { MerchantProduct } from '../../products/records';
import { makeCharge } from '../makeCharge';
import {
  createMerchantOrder,
  doneSubmitting,
  loadMerchantProduct,
  loadMerchantProductSuccess,
  startSubmitting,
} from './actions';
import type { MerchantOrderAnswer } from './records';

export function* watchMerchantOrderCreate() {
  // A newer load cancels the one still running, so a late answer for an earlier product cannot
  // replace the later one.
  yield* takeLatest(loadMerchantProduct, load);
  yield* takeLatest(createMerchantOrder, order);
}

function* load({ payload: { ref } }: ActionOf<typeof loadMerchantProduct>) {
  const isStillHere = stayedHere();
  try {
    const data = yield* call(get<MerchantProduct>, `/api/v1/payer/merchant_products/${segment(ref)}`);
    yield* put(loadMerchantProductSuccess({ data }));
  } catch (error) {
    // Without a product the page would show Loading for good, so a reader who is still on it is
    // sent to the landing page.
    if (isStillHere()) yield* put(stateGo({ type: 'root.landing' }));
    noticeError(failureOf(error).message);
  }
}

function* order({ payload }: ActionOf<typeof createMerchantOrder>) {
  const { merchant_product_ref } = payload;
  const isStillHere = stayedHere();
  yield* put(startSubmitting());
  try {
    const { merchant_charge_ref: ref } = yield* makeCharge<MerchantOrderAnswer>(
      '/api/v1/payer/merchant_orders',
      payload,
    );
    // Whoever has to sign up on the way is remembered as this product's customer.
    if (isStillHere()) yield* put(stateGo({ type: 'root.merchantPaymentPay', payload: { ref, merchant_product_ref } }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  // A failed request gets here too, because the catch lets nothing through; otherwise the button
  // would stay loading.
  yield* put(doneSubmitting());
}
