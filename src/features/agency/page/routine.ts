/*
 * Fetches the offer statistics of one country and reports them to the store by a success or an
 * error action. A new request cancels a handler that still waits, so a late answer for the
 * previous country cannot replace that of the current one.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import {
  fetchPublicOffersStatistics,
  fetchPublicOffersStatisticsError,
  fetchPublicOffersStatisticsSuccess,
} from './actions';
import type { AgencyStatistics } from './records';

export function* watchFiatAgency() {
  yield* takeLatest(fetchPublicOffersStatistics, handlePublicOffersStatistics);
}

function* handlePublicOffersStatistics({ payload }: ActionOf<typeof fetchPublicOffersStatistics>) {
  const { countryCode: country_code } = payload;
  try {
    const publicOffersStatistics = yield* call(get<AgencyStatistics>, '/api/v1/offers/statistics', { country_code });
    yield* put(fetchPublicOffersStatisticsSuccess({ publicOffersStatistics }));
  } catch (error) {
    // Only the message goes on, since the slice keeps its error as a string.
    yield* put(fetchPublicOffersStatisticsError({ error: failureOf(error).message }));
  }
}
