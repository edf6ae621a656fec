/*
 * Keeps the page that a login interrupted in storage for half an hour and opens it once the login
 * is done. One routine writes type, parameters and leaver under three keys; the other reads and
 * removes them, then navigates there or to the home page.
 */
import { call, put, select, takeEvery } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from '@/core/storage';
import type { ActionOf } from '@/core/store';
import { goToAfterLoginState, setAfterLoginState } from './actions';
import { selectUserId } from './selectors';

const TYPE = 'afterLoginState';
const PARAMS = 'afterLoginParams';
const LEFT_BY = 'afterLoginUser';
const HALF_AN_HOUR = 1_800_000;

export function* watchAfterLogin() {
  yield* takeEvery(setAfterLoginState, handleSetAfterLoginState);
  yield* takeEvery(goToAfterLoginState, handleGoToAfterLoginState);
}

/** Remembers the page that somebody wanted to see when a login came between. */
function* handleSetAfterLoginState({ payload: route }: ActionOf<typeof setAfterLoginState>) {
  const { type, payload, query, leftBy } = route;
  if (type === 'root.logout') return;
  yield* call(setAsyncStorageItem, TYPE, type, { TTL: HALF_AN_HOUR });
  // Null overwrites an earlier leaver, whose id would otherwise keep this page from others.
  yield* call(setAsyncStorageItem, LEFT_BY, leftBy ?? null, { TTL: HALF_AN_HOUR + 100 });
  // The parameters end after the type, so that a type is never found without them.
  yield* call(setAsyncStorageItem, PARAMS, { ...(query && { query }), ...payload }, { TTL: HALF_AN_HOUR + 100 });
}

function* handleGoToAfterLoginState() {
  const type = yield* call(getAsyncStorageItem<string>, TYPE);
  const payload = yield* call(getAsyncStorageItem<{ query?: Record<string, unknown> }>, PARAMS);
  const leftBy = yield* call(getAsyncStorageItem<number | null>, LEFT_BY);
  // Removed before the decision, so a remembered page is used once at most, even when it is
  // refused.
  yield* call(removeAsyncStorageItem, TYPE);
  yield* call(removeAsyncStorageItem, PARAMS);
  yield* call(removeAsyncStorageItem, LEFT_BY);
  // A page left by user 7 is not opened for user 9; with null it opens for anybody.
  const isForOther = typeof leftBy === 'number' && leftBy !== (yield* select(selectUserId));
  if (!type || isForOther) {
    yield* put(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
    return;
  }
  yield* put(stateGo({ type, payload: payload ?? {}, query: payload?.query }));
}
