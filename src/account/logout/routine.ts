import { call, put, takeLeading } from 'typed-redux-saga';
import { sendEventLog } from '@/core/analytics';
import { failureOf, post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { logOut } from '@/core/session/actions';
import { userLogout } from '@/navigation/deep-link/actions';

/** Whoever leaves a shared computer does not wait for a slow line. */
const PATIENCE = 10_000;

export function* watchUserLogout() {
  yield* takeLeading(userLogout, logout);
}

/** Ends the session on the server and then here, also when the server cannot be told. */
function* logout() {
  sendEventLog('Request Logout');
  yield* put(stateGo({ type: 'root.landing' }));
  try {
    yield* call(post, '/api/v1/users/logout', undefined, { timeout: PATIENCE });
  } catch (thrown) {
    const error = failureOf(thrown);
    sendEventLog('Logout Error', { message: error.message });
  } finally {
    yield* put(logOut());
  }
}
