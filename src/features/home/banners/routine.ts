/*
 * Loads the operator's banners for each `fetchBanners` and puts the outcome as an action for the
 * slice.
 */
import { put, takeEvery } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import { noticeError } from '@/core/toast';
import { askOperator } from '../askOperator';
import { fetchBanners, fetchBannersError, fetchBannersSuccess } from './actions';
import type { BannerRecord } from './records';

export function* watchBanners() {
  yield* takeEvery(fetchBanners, loadBanners);
}

function* loadBanners() {
  try {
    // `null` is stored as a success; `slotsOf` makes an empty list of it, so no carousel appears.
    const data = yield* askOperator<BannerRecord | null>('/api/v1/banners');
    yield* put(fetchBannersSuccess({ data }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchBannersError({ error: { message } }));
    noticeError(message);
  }
}
