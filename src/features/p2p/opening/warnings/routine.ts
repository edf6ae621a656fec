/*
 * Saves on the server that a warning was seen; a failure is reported and goes no further.
 */
import { call, put } from 'typed-redux-saga';
import { reportError, sendEventLog } from '@/core/analytics';
import { post } from '@/core/http';
import { reloadUser } from '@/core/session/actions';
import type { ActionOf } from '@/core/store';
import type { markWarningAsSeen } from './actions';

export function* onMarkWarningAsSeen({ payload }: ActionOf<typeof markWarningAsSeen>) {
  try {
    yield* call(post, '/api/v1/users/mark_warning_as_seen', payload);
    // Asked for only after the post succeeded, so that the reloaded user can include the mark.
    yield* put(reloadUser());
    sendEventLog('Trade-MarkWarningAsSeen');
  } catch (error) {
    reportError(error); // the warning is only shown once more
  }
}
