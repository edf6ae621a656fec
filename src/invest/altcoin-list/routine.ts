/*
 * Answers each request for the coin list with one call to the server and puts either the coins or
 * the failure into the store. With takeEvery, requests can overlap, and the answer that arrives
 * last stays.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { fetchAltcoinListData, fetchAltcoinListDataError, fetchAltcoinListDataSuccess } from './actions';
import type { Altcoin } from './records';

export function* watchAltcoinList() {
  yield* takeEvery(fetchAltcoinListData, load);
}

function* load() {
  try {
    yield* put(fetchAltcoinListDataSuccess(yield* call(get<Altcoin[]>, '/api/v1/altcoins')));
  } catch (error) {
    yield* put(fetchAltcoinListDataError(failureOf(error)));
  }
}
