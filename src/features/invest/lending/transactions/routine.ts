/*
 * Fetches one page of the user's lending requests for each `getTransactions.request` and puts the
 * result or the failure into the store.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { LendingTransactionPage } from '../records';
import { getTransactions } from './actions';

export function* watchLendingTransactions() {
  // What an older page finds late is no longer wanted.
  yield* takeLatest(getTransactions.request, endsRefresh(load));
}

/**
 * A request without numbers asks for `?page=1&per_page=10`.
 */
function* load({ payload: { page = 1, perPage = 10 } }: ActionOf<typeof getTransactions.request>) {
  try {
    const query = { page, per_page: perPage };
    yield* put(
      getTransactions.requestSuccess(yield* call(get<LendingTransactionPage>, '/api/v1/lending_requests', query)),
    );
  } catch (error) {
    // Passes on the whole `ApiError`, as the slice stores it, and not just its message.
    yield* put(getTransactions.requestError({ error: failureOf(error, 'fetching_data_error') }));
  }
}
