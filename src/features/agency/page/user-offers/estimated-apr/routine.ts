/*
 * Loads the earning summary for a token and reports it to the estimatedApr slice by a success or
 * an error action. Overlapping requests run side by side, since takeEvery cancels none of them.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { EarningSummary } from '../../records';
import { loadUserEarning, loadUserEarningError, loadUserEarningSuccess } from '../actions';

export function* watchEstimatedApr() {
  yield* takeEvery(loadUserEarning, handleLoadEarning);
}

function* handleLoadEarning({ payload: { coinCurrency: coin_currency } }: ActionOf<typeof loadUserEarning>) {
  try {
    const data = yield* call(get<EarningSummary>, '/api/v1/my_offers/earning_summary', { coin_currency });
    yield* put(loadUserEarningSuccess({ data }));
  } catch (error) {
    // The failure itself is the payload; the slice takes its message.
    yield* put(loadUserEarningError(failureOf(error)));
  }
}
