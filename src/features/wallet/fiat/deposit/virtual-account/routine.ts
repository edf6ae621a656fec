/*
 * Answers each request for a virtual account with one call to the server, and puts either the
 * account or a readable error into the store.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import {
  fetchVirtualDepositAccount,
  fetchVirtualDepositAccountError,
  fetchVirtualDepositAccountSuccess,
} from './actions';
import type { VirtualAccount } from './records';

export function* watchVirtualDepositAccount() {
  // A newer request cancels the one still running, so a late answer for the previous currency
  // cannot be stored under the new one.
  yield* takeLatest(fetchVirtualDepositAccount, handleFetchVirtualDepositAccount);
}

function* handleFetchVirtualDepositAccount({ payload: currency }: ActionOf<typeof fetchVirtualDepositAccount>) {
  try {
    const path = '/api/v1/fiat_deposits/current_virtual_bank_account';
    yield* put(fetchVirtualDepositAccountSuccess(yield* call(get<VirtualAccount>, path, { currency })));
  } catch (error) {
    yield* put(fetchVirtualDepositAccountError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}
