/*
 * Loads one deposit by the id in the request action and answers with requestSuccess, carrying the
 * record, or requestError, carrying a message.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import type { CoinDeposit } from '../coin-deposits/records';
import { getDepositCoinDetails } from './actions';

export const watchDepositCoinDetails = untilLogout(function* () {
  // The latest alone: a late answer must not take the place of the deposit that is open now.
  yield* takeLatest(getDepositCoinDetails.request, endsRefresh(onFetchCoinDetailData));
});

function* onFetchCoinDetailData({ payload: { id } }: ActionOf<typeof getDepositCoinDetails.request>) {
  // The catch takes in a failed request, as an error that escaped would end the watcher too and
  // later requests would go unanswered.
  try {
    const deposit = yield* call(get<CoinDeposit>, `/api/v1/coin_deposits/${segment(id)}`);
    yield* put(getDepositCoinDetails.requestSuccess(deposit));
  } catch (error) {
    const { message } = failureOf(error, 'other_internal_server_error');
    yield* put(getDepositCoinDetails.requestError({ message }));
  }
}
