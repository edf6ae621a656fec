import { call, put } from 'typed-redux-saga';
import { stateGo } from '@/core/location/actions';
import { getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from '@/core/storage';
import type { ActionOf } from '@/core/store';
import type { setAfterLoginState } from './actions';

const TYPE = 'afterLoginState';
const PARAMS = 'afterLoginParams';
const HALF_AN_HOUR = 1_800_000;

/** Remembers the page that somebody wanted to see when a login came between. */
export function* handleSetAfterLoginState({ payload: route }: ActionOf<typeof setAfterLoginState>) {
  const { type, payload, query } = route;
  if (type === 'root.logout') return;
  yield* call(setAsyncStorageItem, TYPE, type, { TTL: HALF_AN_HOUR });
  // The parameters end after the type, so that a type is never found without them.
  yield* call(setAsyncStorageItem, PARAMS, { ...(query && { query }), ...payload }, { TTL: HALF_AN_HOUR + 100 });
}

export function* handleGoToAfterLoginState() {
  const type = yield* call(getAsyncStorageItem<string>, TYPE);
  const payload = yield* call(getAsyncStorageItem<{ query?: Record<string, unknown> }>, PARAMS);
  if (!type) {
    yield* put(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
    return;
  }
  yield* call(removeAsyncStorageItem, TYPE);
  yield* call(removeAsyncStorageItem, PARAMS);
  yield* put(stateGo({ type, payload: payload ?? {}, query: payload?.query }));
}
