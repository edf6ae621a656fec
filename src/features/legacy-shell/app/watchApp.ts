import { put, takeLatest } from 'typed-redux-saga';
import { retryWithBackupDomainsAction, startAppAction } from '../core/actions';

/** The start of the shell, and all that happens around the page. */
export function* watchApp() {
  yield* takeLatest(startAppAction, function* () {
    yield* put(retryWithBackupDomainsAction());
  });
}
