import { call, put, race, select, spawn, take, takeLeading } from 'typed-redux-saga';
import { reportError, sendEventLog } from '@/core/analytics';
import { askUntilAnswered, post } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { selectUserId } from '@/core/session';
import { logOut, setCurrentUser } from '@/core/session/actions';
import { getAsyncStorageItem, removeAsyncStorageItem, setAsyncStorageItem } from '@/core/storage';
import { POST_DRAFT } from '@/features/forum/submit/records';
import { userLogout } from '@/navigation/deep-link/actions';

/** Whoever has left here while the server may still let them in. */
const LEFT = 'leftUser';
/** After that the session has ended by itself. */
const MONTH = 30 * 24 * 60 * 60_000;
const PATIENCE = 10_000;

export function* watchUserLogout() {
  yield* spawn(tellServer); // the last visit may have ended before the server knew
  // The page's own name too: its code may be out of reach just when somebody has to get out.
  yield* takeLeading([userLogout.type, 'root.logout'], logout);
}

/** The screen is cleared first: whoever leaves a shared computer waits for no line. */
function* logout() {
  if ((yield* select(selectUserId)) === undefined) return;
  sendEventLog('Request Logout');
  yield* put(stateGo({ type: 'root.landing' }));
  yield* leave();
  yield* spawn(tellServer);
}

/** Ends the session on this device. `tellServer` has to follow. */
export function* leave() {
  yield* call(setAsyncStorageItem, LEFT, yield* select(selectUserId), { TTL: MONTH });
  yield* call(removeAsyncStorageItem, POST_DRAFT);
  yield* put(logOut());
}

/** Until the server agrees, the cookie still opens the account: it is told again and again, unless somebody signs in. */
export function* tellServer() {
  const id = yield* call(getAsyncStorageItem<number>, LEFT);
  if (id === undefined) return;
  // The server ends no session but this user's.
  const options = { timeout: PATIENCE, headers: { 'X-User-Id': String(id) } };
  try {
    yield* race({
      told: askUntilAnswered(function* () {
        yield* call(post, '/api/v1/users/logout', undefined, options);
      }),
      signedIn: take(setCurrentUser),
    });
  } catch (error) {
    reportError(error); // refused: there is no such session any more
  }
  yield* call(removeAsyncStorageItem, LEFT);
}
