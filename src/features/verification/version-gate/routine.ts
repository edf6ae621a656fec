/*
 * Fetches the minimum app versions on request and puts them into the store.
 */
import { call, put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { get } from '@/core/http';
import { type AllowedVersions, fetchAllowVersionApp, fetchAllowVersionAppError, setAllowVersionApp } from './actions';

export function* watchAuthVersionApp() {
  yield* takeEvery(fetchAllowVersionApp, handleFetchAllowVersionApp);
}

function* handleFetchAllowVersionApp() {
  try {
    yield* put(setAllowVersionApp(yield* call(get<AllowedVersions>, '/api/v1/users/allow_app_version')));
  } catch (error) {
    reportError(error);
    // The slice ends its checking state on this action too; without it the gate would keep showing
    // the loader.
    yield* put(fetchAllowVersionAppError());
  }
}
