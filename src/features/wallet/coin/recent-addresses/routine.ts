/*
 * Asks the server for the recent addresses whenever `getUsedCoinAddress` is dispatched, and passes
 * the answer on to the slice. A failure is reported without an action, so the list in the store
 * stays as it was.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { untilLogout } from '@/core/store';
import { getUsedCoinAddress, getUsedCoinAddressSuccess } from './actions';
import type { RecentCoinAddress } from './records';

export const watchRecentCoinAddress = untilLogout(function* () {
  yield* takeEvery(getUsedCoinAddress, handleGetUsedCoinAddress);
});

function* handleGetUsedCoinAddress() {
  try {
    const addresses = yield* call(get<RecentCoinAddress[]>, '/api/v1/users/recent_used_coin_addresses');
    yield* put(getUsedCoinAddressSuccess(addresses));
  } catch (error) {
    reportError(error); // an address can be typed as well
  }
}
