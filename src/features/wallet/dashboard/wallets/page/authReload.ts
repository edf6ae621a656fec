import { put, takeEvery } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { onAuthReloadUser } from '@/core/session/login';
import { requestAuthReload } from '../actions';

export function* watchDashboardWallet() {
  yield* takeEvery(requestAuthReload, handleRequestAuthReload);
}

/** Takes the notices away that asked for the check, and learns who the user is now. */
export function* handleRequestAuthReload() {
  try {
    yield* put(clearFlashMessages());
    yield* onAuthReloadUser();
  } catch (error) {
    const message = (error as Error | undefined)?.message;
    if (message) yield* put(addFlashMessage({ type: 'danger', message }));
    else reportError(error);
  }
}
