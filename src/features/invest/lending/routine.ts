/*
 * Fetches the lending reserves and hands the outcome to the store as a success or an error action.
 * The watcher runs `load` for each `loadLendingReserves`, and puts the first one itself if the
 * feature is published for the current user.
 */
import { call, put, select, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { isPublishedFeature } from '@/core/env/published';
import { failureOf, get } from '@/core/http';
import { selectCurrentUser } from '@/core/session';
import { untilLogout } from '@/core/store';
import { loadLendingReserves, loadLendingReservesError, loadLendingReservesSuccess } from './actions';
import type { LendingReserve } from './records';

/** Wallets ask which coins the pool takes: where there is a pool, its coins are there from the beginning. */
export const watchLendingAssetList = untilLogout(function* () {
  yield* takeLatest(loadLendingReserves, endsRefresh(load));
  // This stays below `takeLatest`: an action put before the watcher listens would reach nobody,
  // and nothing would be fetched.
  if (isPublishedFeature('lending', yield* select(selectCurrentUser))) yield* put(loadLendingReserves());
});

function* load() {
  try {
    const answer = yield* call(get<{ lending_reserves: LendingReserve[] }>, '/api/v1/lending_reserves');
    yield* put(loadLendingReservesSuccess(answer.lending_reserves));
  } catch (error) {
    yield* put(loadLendingReservesError(failureOf(error, 'fetching_data_error').message));
  }
}
