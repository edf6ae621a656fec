/*
 * Does the talking to the server for missions. Loads and commands come in as actions, go out as
 * requests, and end in a success or error action for the slice. Beside that it follows a mission
 * over the socket from subscribe to unsubscribe, and fetches it again when messages were missed.
 */
import { call, fork, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, postOnce, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { stayedHere } from '@/core/location/stayedHere';
import { selectUserId } from '@/core/session';
import { keepFollowing, type SocketMessage, subscribe } from '@/core/socket';
import type { ActionOf } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import type { Mission } from '../records';
import {
  type Command,
  createMission,
  loadMission,
  loadMissionError,
  loadMissionSuccess,
  missionChanged,
  missionCommandError,
  missionCommandSuccess,
  subscribeMissionStatusChange,
  unsubscribeMissionStatusChange,
} from './actions';
import { steps } from './commands';

const PATH = '/api/v1/my_missions';
const pathOf = (id: number | string) => `${PATH}/${segment(id)}`;

export function* watchMission() {
  // A newer load cancels the one before it. The slice takes a loaded mission without comparing
  // ids, so a late answer for 34 would otherwise replace 20.
  yield* takeLatest(loadMission, endsRefresh(load));
  yield* takeLeading(createMission, create);
  // Each command has its own watcher: a second 'complete' is dropped while the first runs, but a
  // report can go out beside it.
  for (const [command, { asked, path }] of Object.entries(steps))
    yield* takeLeading(asked, function* ({ payload: { id, ...more } }) {
      // The id goes into the path and the rest into the body: a report on 34 is posted to
      // /api/v1/my_missions/34/report with its reason.
      yield* carryOut(command as Command, `${pathOf(id)}/${path}`, more);
    });
  yield* fork(keepFollowing, {
    open: subscribeMissionStatusChange,
    close: unsubscribeMissionStatusChange,
    refOf: ({ missionId }: { missionId: string }) => missionId,
    join,
    catchUp: refresh,
  });
}

function* load({ payload: { id } }: ActionOf<typeof loadMission>) {
  try {
    yield* put(loadMissionSuccess(yield* call(get<Mission>, pathOf(id))));
  } catch (error) {
    yield* put(loadMissionError({ error: failureOf(error) }));
  }
}

function* create({ payload: { mission_offer_id } }: ActionOf<typeof createMission>) {
  // Taken before the request, to know afterwards whether the reader has gone elsewhere meanwhile.
  const isStillHere = stayedHere();
  // Undefined after a failure, and then the reader stays on this page.
  const mission = yield* carryOut('create', PATH, { mission_offer_id });
  // Nobody comes back to a beginning that is done with.
  if (mission && isStillHere())
    yield* put(stateGo({ type: 'root.mission', payload: { id: mission.id, redirect: true } }));
}

/** Once, as money depends on it. Gives the mission as it stands then. */
function* carryOut(command: Command, path: string, more: object) {
  try {
    const mission = yield* postOnce<Mission>(path, more);
    yield* put(missionCommandSuccess({ command, mission }));
    if (command === 'report') noticeSuccess(translate('mission_reported'));
    return mission;
  } catch (thrown) {
    // Nothing may be thrown past this point: in redux-saga an error that escapes a forked task
    // also ends the watcher that started it.
    const error = failureOf(thrown);
    yield* put(missionCommandError({ command, error }));
    noticeError(error.message);
  }
}

function* join(id: string) {
  // The channel belongs to user and mission together, such as '3:mission_34'.
  const userId = yield* select(selectUserId);
  return yield* subscribe<{ mission: Mission }>({
    channel: `${userId}:mission_${id}`,
    event: 'updated',
    *callback({ mission }: SocketMessage<{ mission: Mission }>) {
      yield* put(missionChanged(mission));
    },
  });
}

/** What happened while nobody listened. The mission that is shown stays until then. */
function* refresh(id: string) {
  try {
    // Goes in as news and not as a load: no loading flag changes, and the slice drops it if
    // another mission was opened meanwhile.
    yield* put(missionChanged(yield* call(get<Mission>, pathOf(id))));
  } catch (error) {
    // That it isn't there stands on the page.
    if (failureOf(error).status !== 404) reportError(error, { id });
  }
}
