/*
 * Fetches coin prices whenever loadCoinPriceData is dispatched, with the action's payload as the
 * query, and puts the outcome back as a success or error action for the slice.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { CoinListPopupData } from '@/features/p2p/offers/coin-list/records';
import { loadCoinPriceData, loadCoinPriceDataError, loadCoinPriceDataSuccess } from './actions';

export function* watchConverterSublanding() {
  yield* takeEvery(loadCoinPriceData, handleLoadConverterSublanding);
}

function* handleLoadConverterSublanding({ payload: query }: ActionOf<typeof loadCoinPriceData>) {
  // A failure ends here as an action, so it doesn't reach the watcher, and a later retry is still
  // heard.
  try {
    const path = '/api/v1/p2p_stats/coin_list_popup_data';
    yield* put(loadCoinPriceDataSuccess({ coinPriceData: yield* call(get<CoinListPopupData>, path, query) }));
  } catch (error) {
    yield* put(loadCoinPriceDataError({ error: failureOf(error).message }));
  }
}
