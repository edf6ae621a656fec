import { put, select, takeLeading } from 'typed-redux-saga';
import { cacheFlashMessage } from '@/core/flash/cache';
import { failureOf } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { selectIsLoggedIn } from '@/core/session';
import { goToAfterLoginState } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { loginToken, loginTokenError } from '@/navigation/deep-link/actions';
import { stepAfter, takeStep } from '../steps';

/** A token is good once: a second try while the first runs would end the session that the first one opens. */
export function* watchLoginToken() {
  yield* takeLeading(loginToken, handleLoginToken);
}

function* handleLoginToken({ payload }: ActionOf<typeof loginToken>) {
  // An old mail, tapped once more, signs nobody out.
  if (yield* select(selectIsLoggedIn)) {
    yield* put(goToAfterLoginState());
    return;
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
