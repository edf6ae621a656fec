/*
 * Turns a press on the button into a request for access and follows it to its end. A success leads
 * to the confirmation page with the new id; the slice is reset later, when `submitActionSuccess`
 * reports that an `AuthorizedApp` was confirmed. A refusal shows the server's message and resets
 * the slice at once.
 */
import { call, put, select, takeEvery, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { stateGo } from '@/core/location/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError } from '@/core/toast';
import { returnToApp } from '@/platform/openURL';
import { submitActionSuccess } from '../action-confirmation/actions';
import { authorizeApp, authorizeAppError, authorizeAppPending, authorizeAppSuccess } from './actions';
import { appAuthorize } from './slice';

export const watchAppAuthorize = untilLogout(function* () {
  // Presses that come while a request is under way are dropped, so two quick presses post once.
  yield* takeLeading(authorizeApp, authorize);
  yield* takeEvery(submitActionSuccess, finish);
});

function* authorize({ payload: { appName, appUserRef, redirectUrl } }: ActionOf<typeof authorizeApp>) {
  try {
    const request = { app_name: appName, app_user_ref: appUserRef };
    const { id } = yield* postOnce<{ id: number }>('/api/v1/authorized_apps', request);
    yield* put(authorizeAppPending());
    yield* put(stateGo({ type: 'root.actionConfirmationConfirm', payload: { id, redirectUrl } }));
  } catch (error) {
    const { message, error_code } = failureOf(error);
    noticeError(message);
    // Read before `authorizeAppError` is put: that action sets the slice back to its initial
    // state, and the address would be `null`.
    const { redirectUri } = yield* select(appAuthorize.select);
    yield* put(authorizeAppError());
    // There is nothing left to ask: the user can go on in the app.
    if (error_code === 'app_authorized') yield* call(returnToApp, redirectUri);
  }
}

function* finish({ payload: { status, actionable_type } }: ActionOf<typeof submitActionSuccess>) {
  // Other kinds of action report their confirmation through the same action, and they must not
  // reset this slice.
  if (actionable_type === 'AuthorizedApp' && status === 'confirmed') yield* put(authorizeAppSuccess());
}
