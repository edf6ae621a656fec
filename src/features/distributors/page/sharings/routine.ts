/*
 * Fetches a page of stories for each request and puts the answer or the message of the failure for
 * the slice.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import type { ActionOf } from '@/core/store';
import type { LaeSharing } from '../../learn-and-earn/sharings/records';
import { fetchMlmLaeSharings, fetchMlmLaeSharingsError, fetchMlmLaeSharingsSuccess } from './actions';

export function* watchMlmHomePageLaeSharings() {
  // A newer request cancels the handler still at work, so a late answer can't replace the page
  // asked for last.
  yield* takeLatest(fetchMlmLaeSharings, handleFetchLaeSharings);
}

function* handleFetchLaeSharings({ payload: { page = 1 } = {} }: ActionOf<typeof fetchMlmLaeSharings>) {
  try {
    const answer = yield* call(get<{ lae_sharings: LaeSharing[]; meta: PagingMeta }>, '/api/v1/lae_sharings', { page });
    yield* put(fetchMlmLaeSharingsSuccess(answer));
  } catch (error) {
    yield* put(fetchMlmLaeSharingsError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}
