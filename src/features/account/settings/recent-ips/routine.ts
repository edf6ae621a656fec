/*
 * Fetches a page of used addresses for each request and puts the result, or the failure, into the
 * store.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import { type ActionOf, untilLogout } from '@/core/store';
import type { UsedIpPage } from '../device-management/records';
import { getRecentUsedIps, getRecentUsedIpsError, getRecentUsedIpsSuccess } from './actions';

export const watchAccountSettingsRecentUsedIps = untilLogout(function* () {
  // Whoever moves on to another page quickly gets the last one asked for: the earlier fetch is
  // cancelled.
  yield* takeLatest(getRecentUsedIps, handleGetRecentUsedIps);
});

function* handleGetRecentUsedIps({ payload: query }: ActionOf<typeof getRecentUsedIps>) {
  try {
    yield* put(getRecentUsedIpsSuccess(yield* call(get<UsedIpPage>, '/api/v1/users/recent_used_ips', query)));
  } catch (error) {
    yield* put(getRecentUsedIpsError(failureOf(error)));
  }
}
