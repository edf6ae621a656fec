/*
 * Sends the request to close the account and the one to take that back. Both go through one
 * helper, which posts and stores the user it gets, or turns the failure into a flash message. Each
 * handler then calls onEnd, which ends the waiting of whoever asked.
 */
import { put, takeLeading } from 'typed-redux-saga';
import { addFlashMessage, clearFlashMessages } from '@/core/flash/actions';
import { failureOf, postOnce } from '@/core/http';
import { setCurrentUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import type { ActionOf } from '@/core/store';
import {
  cancelCloseAccountRequest,
  closeAccountRequest,
  closeAccountRequestSuccess,
} from '@/features/verification/alerts/actions';

export function* watchCloseAccountRequest() {
  yield* takeLeading(closeAccountRequest, onCloseAccountRequest);
  yield* takeLeading(cancelCloseAccountRequest, onCancelCloseAccountRequest);
}

/** Either way the servers answer with the user as it is from now on. */
function* change(path: string, reasons = {}) {
  yield* put(clearFlashMessages()); // an earlier failure is over
  try {
    yield* put(setCurrentUser(yield* postOnce<CurrentUserRecord>(path, reasons)));
    return true;
  } catch (error) {
    yield* put(addFlashMessage({ type: 'danger', message: failureOf(error).message }));
    return false;
  }
}

function* onCloseAccountRequest({ payload, meta }: ActionOf<typeof closeAccountRequest>) {
  // Success alone closes the dialog; after a refusal it stays open with the reason typed so far.
  if (yield* change('/api/v1/users/suspend', payload)) yield* put(closeAccountRequestSuccess());
  // Outside the condition, because the dialog waits for this call after a failure too.
  meta?.onEnd?.();
}

function* onCancelCloseAccountRequest({ meta }: ActionOf<typeof cancelCloseAccountRequest>) {
  yield* change('/api/v1/users/unsuspend');
  meta?.onEnd?.();
}
