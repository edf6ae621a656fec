/*
 * Loads the popup's data whenever it is asked for, and reports the outcome as a success or an
 * error action. The optional payload is passed on as the query.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { fetchCoinListPopupData, fetchCoinListPopupDataError, fetchCoinListPopupDataSuccess } from './actions';
import type { CoinListPopupData } from './records';

export function* watchCoinListPopup() {
  yield* takeEvery(fetchCoinListPopupData, onFetchCoinListPopupData);
}

export function* onFetchCoinListPopupData({ payload: query }: ActionOf<typeof fetchCoinListPopupData>) {
  try {
    const path = '/api/v1/p2p_stats/coin_list_popup_data';
    yield* put(fetchCoinListPopupDataSuccess({ coinListPopupData: yield* call(get<CoinListPopupData>, path, query) }));
  } catch (error) {
    // Caught here, a failed request ends this one task, and the watcher goes on answering later
    // openings.
    yield* put(fetchCoinListPopupDataError({ message: failureOf(error).message }));
  }
}
