/*
 * Loads the banner of a product for the current country and language, and stores it under that
 * product.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { getServerEnvFromStore } from '@/core/env';
import { get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { getCurrentLocale } from '@/i18n';
import { fetchProductBanner } from './actions';
import type { ProductBannerRecord } from './records';

export function* watchProductBanner() {
  // Several products can ask at the same time; with takeLatest the last one would cancel the
  // others.
  yield* takeEvery(fetchProductBanner.request, load);
}

function* load({ payload: { type } }: ActionOf<typeof fetchProductBanner.request>) {
  const query = { country_code: getServerEnvFromStore('current_country'), language: getCurrentLocale(), product: type };
  try {
    const data = yield* call(get<ProductBannerRecord | undefined>, '/api/v1/product_banners', query);
    // Without an id nothing is put, and the entry stays undefined as the request left it.
    if (data?.id) yield* put(fetchProductBanner.requestSuccess({ type, data }));
  } catch (error) {
    reportError(error); // nobody misses a banner
  }
}
