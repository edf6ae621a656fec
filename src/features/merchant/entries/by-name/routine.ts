/*
 * Loads the shop behind a username and makes a payment to it. Loading ends in a success or a
 * failure action for the slice; making a payment keeps no result in the slice, but moves on to the
 * payment's page or shows a notice.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { makeCharge } from '../makeCharge';
import { createMerchantPayment, loadShop, loadShopFailed, loadShopSuccess } from './actions';
import type { NamedShop } from './records';

export function* watchMerchantPaymentCreate() {
  yield* takeLatest(createMerchantPayment, create);
  // A later username cancels the load of the one before, whose answer then can't replace it.
  yield* takeLatest(loadShop, load);
}

function* load({ payload: username }: ActionOf<typeof loadShop>) {
  try {
    yield* put(loadShopSuccess(yield* call(get<NamedShop>, `/api/v1/payer/merchants/${segment(username)}`)));
  } catch (error) {
    yield* put(loadShopFailed(failureOf(error).message));
  }
}

function* create({ payload }: ActionOf<typeof createMerchantPayment>) {
  const { amount, message, merchantUsername, onAnswered } = payload;
  const wanted = {
    coin_amount: amount,
    coin_currency: 'usdt',
    description: message,
    merchant_username: merchantUsername,
  };
  // Taken before the request, so the answer can be held against the page it was asked from:
  // whoever has left meanwhile isn't pulled to the payment.
  const isStillHere = stayedHere();
  try {
    const { ref } = yield* makeCharge<{ ref: string }>('/api/v1/payer/merchant_checkouts', wanted);
    if (isStillHere()) yield* put(stateGo({ type: 'root.merchantPaymentPay', payload: { ref } }));
  } catch (error) {
    // Whoever typed the amount can mend it: the form stays as it is.
    noticeError(failureOf(error).message);
  } finally {
    // Runs on success, refusal and cancellation alike; without it the form's promise would stay
    // open.
    onAnswered?.();
  }
}
