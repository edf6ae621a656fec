/*
 * Creates a merchant product on the server when the create action arrives, then leads from the
 * create page to the new product's details. The two submitting actions bracket the request, and a
 * failure becomes an error notice.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import { goOnFrom } from '../../goOnFrom';
import type { MerchantProduct } from '../records';
import { doneSubmitting, startSubmitting } from '../submitting';
import { createMerchantProduct } from './actions';

export function* watchMerchantProductCreate() {
  // Nobody sells the same thing twice because they pressed twice.
  yield* takeLeading(createMerchantProduct, create);
}

function* create({ payload }: ActionOf<typeof createMerchantProduct>) {
  yield* put(startSubmitting());
  try {
    // The currency stands after the spread, so it wins over any coin_currency in the payload.
    const wanted = { ...payload, coin_currency: 'usdt' };
    const { id } = yield* postOnce<MerchantProduct>('/api/v1/merchant/merchant_products', wanted);
    noticeSuccess(translate('add_product_successfully'));
    yield* goOnFrom('root.merchantProductCreate', 'root.merchantProductDetails', { id });
  } catch (error) {
    noticeError(failureOf(error).message);
  }
  // Placed after the catch, this ends the submitting state after success and failure alike.
  yield* put(doneSubmitting());
}
