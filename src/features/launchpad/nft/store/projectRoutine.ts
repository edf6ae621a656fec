import { call, delay, put, select, takeLatest } from 'typed-redux-saga';
import { endsRefresh } from '@/core/app-state/endsRefresh';
import { failureOf, get, segment } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { awaitSale, loadProject, loadProjectError, loadProjectSuccess, pollProject, updateProject } from '../actions';
import { STATUS } from '../constants';
import type { ServerProject } from '../records';
import { temporarilyMergeMockProject } from './merge';
import { pollFailed } from './pollFailed';
import { selectLocationProjectId, selectProject, selectProjectStatus } from './projectSlice';

/** So often it is asked each second whether a sale has begun. Then the exchange is late, and the page's own questions do. */
const TRIES = 60;

export function* watchArtuvoProject() {
  yield* takeLatest(loadProject, load);
  yield* takeLatest(pollProject, endsRefresh(poll));
  yield* takeLatest(awaitSale, askUntilOnSale);
}

function* fetchProject(id: string) {
  return temporarilyMergeMockProject(yield* call(get<ServerProject>, `/api/v1/artuvo/projects/${segment(id)}`));
}

function* load() {
  const id = yield* select(selectLocationProjectId);
  try {
    yield* put(loadProjectSuccess({ data: yield* fetchProject(id) }));
  } catch (thrown) {
    const { message } = failureOf(thrown);
    yield* put(loadProjectError({ error: message }));
    // Who went on meanwhile is left in peace.
    if ((yield* select(selectLocationProjectId)) !== id) return;
    yield* call(noticeError, message);
    // Going back leads to where one came from, not to the same failure.
    yield* put(stateGo({ type: 'root.artuvo.projects', payload: { redirect: true } }));
  }
}

function* poll({ payload }: ActionOf<typeof pollProject>) {
  const id = yield* select(selectLocationProjectId);
  try {
    const data = yield* fetchProject(id);
    // Another project may have been opened meanwhile.
    if ((yield* select(selectProject)).id === data.id) yield* put(updateProject({ data }));
  } catch (error) {
    yield* pollFailed(error, payload);
  }
}

/** Hundreds buy in the first second. The next question waits for the last answer: on a slow line none would come otherwise. */
function* askUntilOnSale() {
  const id = yield* select(selectLocationProjectId);
  for (let tries = 0; tries < TRIES; tries += 1) {
    yield* poll(pollProject());
    const isElsewhere = (yield* select(selectLocationProjectId)) !== id;
    if (isElsewhere || (yield* select(selectProjectStatus)) !== STATUS.COMING_SOON) return;
    yield* delay(1000);
  }
}
