/*
 * Turns a submitted form into one POST, then reports the outcome and opens the new product's page.
 * The submitting flag is raised before the request and lowered on both outcomes, so a refused form
 * can be sent again.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import type { MerchantProduct } from '../records';
import { doneSubmitting, startSubmitting } from '../submitting';
import { createMerchantProduct } from './actions';

export function* watchMerchantProductCreate() {
  // Nobody sells the same thing twice because they pressed twice.
  yield* takeLeading(createMerchantProduct, create);
}

function* create({ payload }: ActionOf<typeof createMerchantProduct>) {
  // Taken before the request, because it has to compare with the place where the merchant pressed.
  const isStillHere = stayedHere();
  yield* put(startSubmitting());
  try {
    // The form has no field for the coin, so it is added here, after the spread: a price of '6.5'
    // goes out with coin_currency 'usdt'.
    const wanted = { ...payload, coin_currency: 'usdt' };
    const { id } = yield* postOnce<MerchantProduct>('/api/v1/merchant/merchant_products', wanted);
    noticeSuccess(translate('add_product_successfully'));
    // The id is known only from the answer. Who has gone elsewhere meanwhile still gets the notice
    // but is not pulled away.
    if (isStillHere()) yield* put(stateGo({ type: 'root.merchantProductDetails', payload: { id, redirect: true } }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  yield* put(doneSubmitting());
}
