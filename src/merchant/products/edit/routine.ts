/*
 * Saves the changed fields of a product, hands the server's answer to the details state and goes
 * on to the details page. An update action that comes while one is still running is dropped.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, putOnce, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { goOnFrom } from '../../goOnFrom';
import { loadMerchantProductSuccess } from '../details/actions';
import type { MerchantProduct } from '../records';
import { doneSubmitting, startSubmitting } from '../submitting';
import { updateMerchantProduct } from './actions';

export function* watchMerchantProductEdit() {
  yield* takeLeading(updateMerchantProduct, update);
}

/**
 * The id goes into the address; what is left of the payload is the body.
 */
function* update({ payload: { id, ...fields } }: ActionOf<typeof updateMerchantProduct>) {
  yield* put(startSubmitting());
  try {
    const data = yield* putOnce<MerchantProduct>(`/api/v1/merchant/merchant_products/${segment(id)}`, fields);
    noticeSuccess(translate('update_product_successfully'));
    // The server's record is stored, not the fields that were sent, and before the page changes.
    yield* put(loadMerchantProductSuccess({ data }));
    yield* goOnFrom('root.merchantProductEdit', 'root.merchantProductDetails', { id: data.id });
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  yield* put(doneSubmitting());
}
