/*
 * Fetches a page of mission history for a load action and puts the outcome back as a success or
 * error action. A newer load cancels one still running, by takeLatest, and leaving the page
 * cancels it through the race, so an outdated answer does not reach the slice.
 */
import { call, put, race, take, takeLatest } from 'typed-redux-saga';
import { failureOf, get, segment } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import type { ActionOf } from '@/core/store';
import type { Mission } from '../records';
import {
  loadMissionHistoryMissions,
  loadMissionHistoryMissionsError,
  loadMissionHistoryMissionsSuccess,
  unloadMissionHistoryMissions,
} from './actions';

interface Answer {
  history_missions: Mission[];
  meta: PagingMeta;
}

export function* watchMissionHistory() {
  yield* takeLatest(loadMissionHistoryMissions, function* (action) {
    // An answer that comes after the page was left belongs to no list any more.
    yield* race({ load: call(handleLoadMissionHistoryMissions, action), left: take(unloadMissionHistoryMissions) });
  });
}

function* handleLoadMissionHistoryMissions({
  payload: { missionId, page },
}: ActionOf<typeof loadMissionHistoryMissions>) {
  try {
    const path = `/api/v1/my_missions/${segment(missionId)}/history_missions`;
    const { history_missions: missions, meta } = yield* call(get<Answer>, path, { page });
    yield* put(loadMissionHistoryMissionsSuccess({ missions, meta }));
  } catch (thrown) {
    // Caught here because an error that escapes would end the whole watcher, and later loads would
    // go unanswered. As an action it lands in the slice, and the next load is still taken.
    const error = failureOf(thrown);
    yield* put(loadMissionHistoryMissionsError({ error }));
  }
}
