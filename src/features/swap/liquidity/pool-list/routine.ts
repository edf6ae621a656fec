/*
 * Turns each load action into a request and puts its outcome back as a success or an error action.
 * A newer load cancels the one still running.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get } from '@/core/http';
import type { ActionOf } from '@/core/store';
import type { PoolPage } from '../records';
import { loadAmmPools, loadAmmPoolsError, loadAmmPoolsSuccess } from './actions';

export function* watchPoolList() {
  // What an older search finds late is no longer wanted.
  yield* takeLatest(loadAmmPools, endsRefresh(load));
}

function* load({ payload }: ActionOf<typeof loadAmmPools>) {
  // Filters left out go to the server as empty parameters, not as missing ones.
  const { page = 1, perPage, sortField = '', sortOrder = '', searchText = '' } = payload;
  const query = { page, per_page: perPage, sort_field: sortField, sort_order: sortOrder, search_text: searchText };
  try {
    yield* put(loadAmmPoolsSuccess(yield* call(get<PoolPage>, '/api/v1/amm_pools', query)));
  } catch (thrown) {
    // A failure ends as a message in the state instead of an error that leaves the saga.
    yield* put(loadAmmPoolsError({ error: failureOf(thrown, 'fetching_data_error').message }));
  }
}
