import { put, select } from 'typed-redux-saga';
import { setCurrentUser } from './actions';
import type { CurrentUserRecord } from './records';
import { selectCurrentUser } from './selectors';

/** Notes what the exchange has just said about the signed-in user. */
export function* updateUser(facts: Partial<CurrentUserRecord>) {
  const user = yield* select(selectCurrentUser);
  if (user) yield* put(setCurrentUser({ ...user, ...facts }));
}
