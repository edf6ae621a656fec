/*
 * Loads the deposit methods for an amount and country. A newer request cancels the handler of the
 * one before, so a late answer for an old amount can't replace the current one.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { fetchAvailableMethods, fetchAvailableMethodsError, fetchAvailableMethodsSuccess } from './actions';
import type { DepositMethodsAnswer } from './records';

export function* watchFiatDepositSelectMethod() {
  yield* takeLatest(fetchAvailableMethods, handleFetchAvailableMethods);
}

function* handleFetchAvailableMethods({ payload }: ActionOf<typeof fetchAvailableMethods>) {
  const query = { amount: payload.amount, country_code: payload.countryCode };
  try {
    const answer = yield* call(get<DepositMethodsAnswer>, '/api/v2/banking/available_deposit_methods', query);
    yield* put(fetchAvailableMethodsSuccess(answer));
  } catch (error) {
    // The error action follows in any case, because it ends the loading state.
    failureOf(error); // a bug is reported
    yield* put(fetchAvailableMethodsError());
  }
}
