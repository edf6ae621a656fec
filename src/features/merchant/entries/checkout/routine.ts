/*
 * Makes the charge a shop's link asks for and sends the payer on to pay it, or to the landing page
 * when it is refused. Both moves are made only while the payer is still where the request began;
 * the notice of a refusal is shown regardless.
 */
import { put, takeEvery } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { makeCharge } from '../makeCharge';
import { createMerchantCharge } from './actions';

export function* watchMerchantCheckout() {
  yield* takeEvery(createMerchantCharge, create);
}

function* create({ payload }: ActionOf<typeof createMerchantCharge>) {
  const isStillHere = stayedHere();
  try {
    const { ref } = yield* makeCharge<{ ref: string }>('/api/v1/payer/merchant_checkouts', payload);
    if (isStillHere()) yield* put(stateGo({ type: 'root.merchantPaymentPay', payload: { ref, redirect: true } }));
  } catch (error) {
    noticeError(failureOf(error).message);
    if (isStillHere()) yield* put(stateGo({ type: 'root.landing' }));
  }
}
