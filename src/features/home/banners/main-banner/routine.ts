/*
 * Answers each main banner request with a call to the operator and puts the outcome as an action
 * for the slice.
 */
import { put, takeEvery } from 'typed-redux-saga';
import { failureOf } from '@/core/http';
import { noticeError } from '@/core/toast';
import { askOperator } from '../../askOperator';
import { fetchMainBanner } from '../actions';
import type { MainBannerRecord } from '../records';

export function* watchMainBanner() {
  yield* takeEvery(fetchMainBanner.request, loadMainBanner);
}

function* loadMainBanner() {
  try {
    // `null` counts as success too: the hook then turns it into an empty record.
    const data = yield* askOperator<MainBannerRecord | null>('/api/v1/main_banners');
    yield* put(fetchMainBanner.requestSuccess({ data }));
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(fetchMainBanner.requestError({ error: { message } }));
    noticeError(message);
  }
}
