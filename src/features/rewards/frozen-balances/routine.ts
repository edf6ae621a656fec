/*
 * Turns each request for frozen balances into a call to the server and reports the outcome as a
 * success or an error action, which the slice stores.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { loadFrozenBalances, loadFrozenBalancesError, loadFrozenBalancesSuccess } from './actions';
import type { FrozenBalances } from './records';

/**
 * A newer request cancels the one still running, so a late answer for the previous currency can't
 * overwrite the current one.
 */
export function* watchFrozenBalances() {
  yield* takeLatest(loadFrozenBalances, handleLoadFrozenBalances);
}

function* handleLoadFrozenBalances({ payload }: ActionOf<typeof loadFrozenBalances>) {
  const { currency, countryCode, page = 1 } = payload;
  const query = { page, currency, country_code: countryCode };
  try {
    const frozenBalances = yield* call(get<FrozenBalances>, '/api/v1/my_frozen_balances', query);
    yield* put(loadFrozenBalancesSuccess({ frozenBalances }));
  } catch (error) {
    yield* put(loadFrozenBalancesError({ error: failureOf(error) }));
  }
}
