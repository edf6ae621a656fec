/*
 * Fetches one investment by its ref when loadInvestment is dispatched and reports the outcome as a
 * success or an error action, which the details slice turns into state.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { loadInvestment, loadInvestmentError, loadInvestmentSuccess } from '../actions';
import { heardNow } from '../heardNow';
import type { InvestmentRecord } from '../records';

export function* watchInvestmentDetails() {
  // A newer request cancels the handler of the one before, so an older answer cannot be put after
  // it.
  yield* takeLatest(loadInvestment, handleFetchInvestment);
}

function* handleFetchInvestment({ payload: { ref } }: ActionOf<typeof loadInvestment>) {
  try {
    const investment = yield* call(get<InvestmentRecord>, `/api/v1/investments/${segment(ref)}`);
    yield* put(loadInvestmentSuccess(heardNow(investment)));
  } catch (error) {
    yield* put(loadInvestmentError(failureOf(error, 'fetching_data_error')));
  }
}
