/*
 * Answers each request for the coins with one HTTP call and puts either the list or the message of
 * the failure into the store.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { fetchCoinsListInfo, fetchCoinsListInfoError, fetchCoinsListInfoSuccess } from './actions';
import type { CoinInfoRecord } from './records';

export function* watchCoinsListInfo() {
  // Requests may overlap, since an earlier one is not cancelled; the list that arrives last stays.
  yield* takeEvery(fetchCoinsListInfo, onFetchCoinList);
}

export function* onFetchCoinList() {
  try {
    yield* put(fetchCoinsListInfoSuccess(yield* call(get<{ coins_info: CoinInfoRecord[] }>, '/api/v1/coins/info')));
  } catch (error) {
    yield* put(fetchCoinsListInfoError({ message: failureOf(error).message }));
  }
}
