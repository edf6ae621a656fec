/*
 * Answers each request for the coin information with one HTTP call and reports the result, or a
 * message for the failure, as an action.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { translate } from '@/i18n';
import { fetchCoinsListInfo, fetchCoinsListInfoError, fetchCoinsListInfoSuccess } from './actions';
import type { CoinInfoRecord } from './records';

export function* watchCoinsListInfo() {
  yield* takeEvery(fetchCoinsListInfo, onFetchCoinList);
}

export function* onFetchCoinList() {
  try {
    yield* put(fetchCoinsListInfoSuccess(yield* call(get<{ coins_info: CoinInfoRecord[] }>, '/api/v1/coins/info')));
  } catch (thrown) {
    // A failure without a message gets the translated general one, so the error is not shown
    // empty.
    const error = failureOf(thrown);
    yield* put(fetchCoinsListInfoError({ message: error.message || translate('other_internal_server_error') }));
  }
}
