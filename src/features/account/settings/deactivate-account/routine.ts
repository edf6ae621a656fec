/*
 * Posts the request to ban the user's own account and stores the user record from the answer as
 * the current user, so the session knows of the lock without another load. A failure is reported
 * and shown as a flash message, and the session stays as it was.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { reportError } from '@/core/analytics';
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { failureOf, postOnce } from '@/core/http';
import { setCurrentUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import { type ActionOf, untilLogout } from '@/core/store';
import { deactivateAccountRequest, deactivateAccountRequestSuccess } from './actions';

export const watchDeactivateAccountRequest = untilLogout(function* () {
  // Leading: a second request while the first is still out is dropped, and its onEnd is not called
  // from here.
  yield* takeLeading(deactivateAccountRequest, handleDeactivateAccountRequest);
});

function* handleDeactivateAccountRequest({ payload, meta }: ActionOf<typeof deactivateAccountRequest>) {
  yield* put(clearFlashMessages());
  try {
    yield* put(setCurrentUser(yield* postOnce<CurrentUserRecord>('/api/v1/users/ban', payload)));
    yield* put(deactivateAccountRequestSuccess());
  } catch (error) {
    reportError(error); // somebody may be in the account: nobody should fail to lock it unheard
    yield* put(addFlashMessage({ type: 'danger', message: failureOf(error).message }));
  } finally {
    // Runs after success and failure alike, so whoever asked learns that it is over, but not how
    // it went.
    meta?.onEnd?.();
  }
}
