/*
 * Loads the lists of missions, page by page, for whichever dashboard passes its actions and extra
 * query values. A load action is matched to its tab, fetched, and answered with a success or error
 * action that names the same tab.
 */
import { call, put, takeLatest } from 'typed-redux-saga';
import { failureOf, get } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import type { Action } from '@/core/store';
import type { Mission } from '../records';
import { type MissionListActions, type Tab, tabs } from './missionLists';

interface Answer {
  my_missions: Mission[];
  meta: PagingMeta;
}
type Asked = Action<{ page?: number; status?: Tab }>;

/** The latest wish counts in each tab; one tab doesn't disturb another. */
export function* watchMissionLists({ load, success, error: failed }: MissionListActions, side: object = {}) {
  for (const status of tabs) {
    // A load without a status belongs to wip, as it does in keepLists; the two defaults must
    // agree.
    const isAsked = ({ type, payload }: Asked) => type === load.type && (payload.status ?? 'wip') === status;
    // With one takeLatest for all tabs, a load for completed would cancel a running one for wip,
    // whose list would then stay loading.
    yield* takeLatest(isAsked as never, function* ({ payload: { page = 1 } }: Asked) {
      try {
        const answer = yield* call(get<Answer>, '/api/v1/my_missions', { ...side, page, status });
        yield* put(success({ missions: answer.my_missions, meta: answer.meta, status }));
      } catch (error) {
        yield* put(failed({ error: failureOf(error), status }));
      }
    });
  }
}
