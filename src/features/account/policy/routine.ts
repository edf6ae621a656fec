import { put, select, takeLeading } from 'typed-redux-saga';
import { addFlashMessage } from '@/core/flash/actions';
import { failureOf } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { selectIsLoggedIn } from '@/core/session';
import { goToAfterLoginState } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import { translate } from '@/i18n';
import { stepAfter, takeStep, tellFailedStep } from '../login';
import { loginPolicy, loginPolicyError, requestLoginCompleted } from '../login/actions';

export function* watchPolicy() {
  yield* takeLeading(loginPolicy, handleLoginPolicy);
}

/** Goes on with a login that waited until its user had agreed. */
function* handleLoginPolicy({ payload }: ActionOf<typeof loginPolicy>) {
  try {
    // The page of an earlier login, found again: its token is used up, and would end the session.
    const isIn = yield* select(selectIsLoggedIn);
    const step = isIn ? undefined : stepAfter(yield* takeStep(payload));
    if (step) {
      yield* put(stateGo(step));
      return;
    }
    if (!isIn) yield* put(addFlashMessage({ type: 'info', message: translate('account_logged_in') }));
    yield* put(goToAfterLoginState());
  } catch (thrown) {
    const error = failureOf(thrown);
    yield* put(loginPolicyError({ message: error.message }));
    yield* tellFailedStep(error);
  } finally {
    yield* put(requestLoginCompleted());
  }
}
