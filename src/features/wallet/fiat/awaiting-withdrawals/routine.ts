/*
 * Loads the withdrawals that somebody can pay out, and turns a picked one into a trade. Both use
 * the same path: a GET with the amount and currency as its query, and a POST with the picked
 * withdrawal. Failures become error texts for the slice.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import {
  createTradeWithFiatWithdrawal,
  createTradeWithFiatWithdrawalError,
  fetchAwaitingFiatWithdrawal,
  fetchAwaitingFiatWithdrawalError,
  fetchAwaitingFiatWithdrawalSuccess,
} from './actions';
import type { AwaitingFiatWithdrawal } from './records';

const PATH = '/api/v1/fiat_withdrawals/awaiting';

export function* watchAwaitingFiatWithdrawal() {
  // A newer question cancels the one that is running, so an answer for an earlier amount cannot
  // overwrite the list. Picks work the other way round: while one is being posted, further ones
  // are ignored.
  yield* takeLatest(fetchAwaitingFiatWithdrawal, fetchList);
  yield* takeLeading(createTradeWithFiatWithdrawal, createTrade);
}

function* fetchList({ payload: { currency, fiatAmount } }: ActionOf<typeof fetchAwaitingFiatWithdrawal>) {
  try {
    const query = { up_to_fiat_amount: fiatAmount, currency };
    const list = yield* call(get<AwaitingFiatWithdrawal[]>, PATH, query);
    yield* put(fetchAwaitingFiatWithdrawalSuccess(list));
  } catch (error) {
    yield* put(fetchAwaitingFiatWithdrawalError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

function* createTrade({ payload: picked }: ActionOf<typeof createTradeWithFiatWithdrawal>) {
  try {
    const { ref } = yield* postOnce<{ ref: string }>(PATH, picked);
    // No success action goes to the slice, so its loading flag stays set while the user is taken
    // to the trade.
    yield* put(stateGo({ type: 'root.trade', payload: { ref, redirect: true } }));
  } catch (error) {
    const { message } = failureOf(error, 'other_something_went_wrong');
    yield* put(createTradeWithFiatWithdrawalError({ error: message }));
  }
}
