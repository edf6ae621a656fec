import { delay, put, race, select, take, takeEvery } from 'typed-redux-saga';
import { selectIsScreenLoading } from '@/core/app-state';
import { reloadScreenSuccess, ScreenRefreshActions } from '@/core/app-state/actions';
import type { RefreshKind, ScreenRefresh } from '@/core/app-state/records';
import { answersMayBeOld } from '@/core/http';
import type { Action, ActionOf } from '@/core/store';
import { pageOf } from '../router/pages';
import { AppNavigatorRef } from './refs';
import type { ScreenParams } from './screenParams';

const { reload, pullToRefresh, reloadAfterInactive } = ScreenRefreshActions;

/** No spinner turns for ever, whatever became of the requests. */
const LONGEST = 20_000;
/** So that one sees that the pull was felt. */
const SHORTEST = 500;

/** A screen is loaded anew when somebody pulls it down, or comes back to it after a long time. */
export function* watchScreenRefresh() {
  yield* takeEvery(pullToRefresh, handlePullToRefresh);
  yield* takeEvery(reload.request, handleReloadAction);
  yield* takeEvery(reloadAfterInactive, handleReloadAfterInactive);
}

const handlePullToRefresh = ({ payload }: ActionOf<typeof pullToRefresh>) => ask(payload, 'refreshing');
const handleReloadAfterInactive = ({ payload }: ActionOf<typeof reloadAfterInactive>) => ask(payload, 'reloading');

function* ask(screen: ScreenRefresh | undefined, type: RefreshKind) {
  if (!screen || (yield* select(selectIsScreenLoading, screen.name))) return;
  const { name, params, routerID } = screen;
  yield* put(reload.request({ name, params, routerID, type }));
}

/** The page asks for its data again. One that has no way to do so is drawn anew, which has the same effect. */
function* handleReloadAction({ payload: { name, params, routerID } }: ActionOf<typeof reload.request>) {
  const front = AppNavigatorRef.isReady() ? AppNavigatorRef.getCurrentRoute()?.params : undefined;
  const type = routerID ?? (front as Partial<ScreenParams> | undefined)?.routerID;
  const payload = (params ?? {}) as Record<string, unknown>;
  const refresh = type && pageOf(type, payload).module?.refresh;
  answersMayBeOld();
  if (refresh) {
    yield* put(refresh({ params: payload, routerID: type }, name));
    const isDone = (action: Action) => action.type === reloadScreenSuccess.type && action.payload === name;
    const { done } = yield* race({ done: take(isDone as (action: { type: string }) => boolean), late: delay(LONGEST) });
    if (done) return;
  } else {
    yield* delay(SHORTEST);
  }
  yield* put(reloadScreenSuccess(name));
}
