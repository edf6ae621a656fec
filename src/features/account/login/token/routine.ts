import { delay, put, race, select, takeLeading } from 'typed-redux-saga';
import { cacheFlashMessage } from '@/core/flash/cache';
import { failureOf } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { selectIsLoggedIn } from '@/core/session';
import { goToAfterLoginState } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { loginToken, loginTokenError } from '@/navigation/deep-link/actions';
import { leave, tellServer } from '../../logout/feature';
import { switchUser } from '../actions';
import { stepAfter, takeStep } from '../steps';

const PATIENCE = 10_000;

/** A token is good once: a second try while the first runs would end the session that the first one opens. */
export function* watchLoginToken() {
  yield* takeLeading([loginToken.type, switchUser.type], handleLoginToken);
}

function* handleLoginToken({ type, payload }: ActionOf<typeof loginToken>) {
  if (yield* select(selectIsLoggedIn)) {
    // An old mail, tapped once more, signs nobody out: its page asks.
    if (type !== switchUser.type) return yield* put(stateGo({ type: 'root.login_token', payload }));
    yield* leave();
    // First this: an answer to the logout that comes after the login would end the new session.
    yield* race({ told: tellServer(), patience: delay(PATIENCE) });
  }
  try {
    const step = stepAfter(yield* takeStep(payload));
    yield* put(step ? stateGo(step) : goToAfterLoginState());
  } catch (error) {
    const { message } = failureOf(error);
    yield* put(loginTokenError({ message }));
    cacheFlashMessage({ type: 'danger', text: message });
    yield* put(stateGo({ type: 'root.login', payload: {} }));
  }
}
