/*
 * Talks to the server for the authenticator: fetches what sets the app up, and turns the second
 * factor on or off. Both turns go through one helper, which posts the codes, updates the user in
 * the session and tells its caller whether it worked. The caller then closes its wizard or form on
 * success, and ends the submitting state in either case.
 */
import { put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, postOnce } from '@/core/http';
import { updateUser } from '@/core/session';
import { reloadUser } from '@/core/session/actions';
import { type ActionOf, untilLogout } from '@/core/store';
import { noticeError, noticeSuccess } from '@/core/toast';
import { translate } from '@/i18n';
import {
  enableAuthenticatorAuthSuccess,
  getAuthenticatorInfo,
  getAuthenticatorInfoError,
  getAuthenticatorInfoSuccess,
  setVisibleDisableForm,
  startEnableAuthenticatorAuth,
  submitActionFinally,
  submitDisableAuthenticatorAuth,
} from './actions';
import type { AuthenticatorInfo } from './records';

export const watchAuthenticatorAuth = untilLogout(function* () {
  // Asked again, the fetch still under way is dropped and the newer one counts.
  yield* takeLatest(getAuthenticatorInfo, fetchInfo);
  // While one submission runs, further ones are ignored, so a double press sends the code once.
  yield* takeLeading(startEnableAuthenticatorAuth, enable);
  yield* takeLeading(submitDisableAuthenticatorAuth, disable);
});

function* fetchInfo() {
  try {
    yield* put(getAuthenticatorInfoSuccess(yield* postOnce<AuthenticatorInfo>('/api/v1/authenticator', {})));
  } catch (error) {
    const { message } = failureOf(error);
    noticeError(message);
    yield* put(getAuthenticatorInfoError({ message }));
    // Another window may have turned it on meanwhile.
    yield* put(reloadUser({ hideLoading: true }));
  }
}

function* enable({ payload }: ActionOf<typeof startEnableAuthenticatorAuth>) {
  const { authenticator_code: authy_code, mailed_code } = payload;
  if (yield* turn('enable', { authy_code, mailed_code })) yield* put(enableAuthenticatorAuthSuccess());
  // Reached after a refusal too, since turn catches the error; without it a wrong code would leave
  // submitting true.
  yield* put(submitActionFinally());
}

function* disable({ payload }: ActionOf<typeof submitDisableAuthenticatorAuth>) {
  if (yield* turn('disable', { authy_code: payload.authenticator_code })) yield* put(setVisibleDisableForm(false));
  yield* put(submitActionFinally());
}

/** Whether the server did it. The form stays open when not. */
function* turn(way: 'enable' | 'disable', codes: { authy_code: string; mailed_code?: string }) {
  try {
    yield* postOnce(`/api/v1/authenticator/${way}`, codes);
  } catch (error) {
    noticeError(failureOf(error).message);
    // Another window may have done it already.
    yield* put(reloadUser({ hideLoading: true }));
    return false;
  }
  // Only after the post went through: 'enable' sets the flag to true, 'disable' to false.
  yield* updateUser({ authenticator_enabled: way === 'enable' });
  noticeSuccess(translate(way === 'enable' ? 'authenticator_is_on' : 'authenticator_is_off'));
  return true;
}
