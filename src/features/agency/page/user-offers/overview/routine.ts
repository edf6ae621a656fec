/*
 * Fetches the agency summary whenever loadOverview is dispatched and reports the outcome as
 * loadOverviewSuccess with the data or as loadOverviewError with what failureOf makes of the
 * error.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { AgencyOverview } from '../../records';
import { loadOverview, loadOverviewError, loadOverviewSuccess } from '../actions';

export function* watchMyOfferOverview() {
  yield* takeEvery(loadOverview, handleLoadOverview);
}

function* handleLoadOverview() {
  try {
    const data = yield* call(get<AgencyOverview>, '/api/v1/my_offers/fiat_agency_summary');
    yield* put(loadOverviewSuccess({ data }));
  } catch (error) {
    yield* put(loadOverviewError(failureOf(error)));
  }
}
