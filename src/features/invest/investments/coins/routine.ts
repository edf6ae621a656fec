/*
 * Loads the coins over HTTP and hands them, or the message of the failure, to the slice.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import { fetchAltcoinListData, fetchAltcoinListDataError, fetchAltcoinListDataSuccess } from './actions';
import type { AltcoinRecord } from './records';

export function* watchAltcoinList() {
  // A new request cancels the handler still waiting, so an older answer can't overwrite a newer
  // one.
  yield* takeLatest(fetchAltcoinListData, endsRefresh(onFetchAltcoinListData));
}

function* onFetchAltcoinListData() {
  try {
    yield* put(fetchAltcoinListDataSuccess(yield* call(get<AltcoinRecord[]>, '/api/v1/altcoins')));
  } catch (error) {
    yield* put(fetchAltcoinListDataError({ message: failureOf(error).message }));
  }
}
