/*
 * Fetches a product by id and reports the record or the failure's message to the slice, which the
 * pages read through useProduct.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { MerchantProduct } from '../records';
import { loadMerchantProduct, loadMerchantProductError, loadMerchantProductSuccess } from './actions';

export function* watchMerchantProductDetails() {
  // A newer request cancels the one before: after turning from product 4 to 8, a late answer for 4
  // cannot replace 8.
  yield* takeLatest(loadMerchantProduct, endsRefresh(load));
}

function* load({ payload: { id } }: ActionOf<typeof loadMerchantProduct>) {
  try {
    const data = yield* call(get<MerchantProduct>, `/api/v1/merchant/merchant_products/${segment(id)}`);
    yield* put(loadMerchantProductSuccess({ data }));
  } catch (error) {
    yield* put(loadMerchantProductError({ message: failureOf(error).message }));
  }
}
