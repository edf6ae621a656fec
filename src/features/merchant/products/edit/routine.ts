/*
 * Saves a changed product, puts the server's record into the details slice and returns to the
 * product's page. The submitting flag is lowered after success and failure alike.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, putOnce, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { loadMerchantProductSuccess } from '../details/actions';
import type { MerchantProduct } from '../records';
import { doneSubmitting, startSubmitting } from '../submitting';
import { updateMerchantProduct } from './actions';

export function* watchMerchantProductEdit() {
  // A second press while an update is running is dropped, not queued.
  yield* takeLeading(updateMerchantProduct, update);
}

/**
 * The id goes into the address only; the rest, name, price and description, is the body.
 */
function* update({ payload: { id, ...fields } }: ActionOf<typeof updateMerchantProduct>) {
  const isStillHere = stayedHere();
  yield* put(startSubmitting());
  try {
    const data = yield* putOnce<MerchantProduct>(`/api/v1/merchant/merchant_products/${segment(id)}`, fields);
    noticeSuccess(translate('update_product_successfully'));
    // Comes before the move, so the details page opens with the new price; its own load keeps a
    // record of the same id on the screen.
    yield* put(loadMerchantProductSuccess({ data }));
    if (isStillHere())
      yield* put(stateGo({ type: 'root.merchantProductDetails', payload: { id: data.id, redirect: true } }));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  yield* put(doneSubmitting());
}
