/*
 * Loads an invitation and sends the reader's answer to it. The watcher starts `load` with a token,
 * and what it brings is put into the slice, from which `reply` later takes the token again. An
 * answer goes through `send`, which decides whether a failure counts, and then the reader is led
 * on or told what went wrong.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { askUntilAnswered, failureOf, get, mayHaveBeenDone, post, segment } from '@/core/http';
import { reloadUser } from '@/core/session/actions';
import type { CurrentUserRecord } from '@/core/session/records';
import type { Action, ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import { stateGo } from '@/navigation';
import {
  acceptMlmInvitation,
  fetchMlmInvitation,
  fetchMlmInvitationError,
  fetchMlmInvitationSuccess,
  rejectMlmInvitation,
  replyToMlmInvitationEnded,
} from './actions';
import type { MlmInvitation } from './records';
import { mlmInvitation } from './slice';

const addressOf = (token: string) => `/api/v1/mlm_invitations/${segment(token)}`;

export function* watchMlmInvitation() {
  // A newer fetch cancels the older one, so a late answer can't replace the invitation asked for
  // last.
  yield* takeLatest(fetchMlmInvitation, load);
  // One routine for both: nobody accepts and rejects.
  yield* takeLeading([acceptMlmInvitation, rejectMlmInvitation], reply);
}

function* load({ payload: token }: ActionOf<typeof fetchMlmInvitation>) {
  try {
    const { invitation } = yield* call(post<{ invitation: MlmInvitation }>, addressOf(token));
    yield* put(fetchMlmInvitationSuccess(invitation));
  } catch (error) {
    yield* put(fetchMlmInvitationError({ error: failureOf(error, 'fetching_data_error').message }));
  }
}

function* send(token: string, isAccepted: boolean) {
  try {
    yield* call(post, `${addressOf(token)}/reply?accepted=${isAccepted}`);
  } catch (error) {
    // The order matters: the record is asked for only when an acceptance may have gone through. A
    // rejection throws at once. If the record can't be had either, that error goes up to `reply`
    // in place of the first.
    if (!isAccepted || !mayHaveBeenDone(error) || !(yield* isDistributorNow())) throw error;
  }
}

/** An invitation is good once: when no answer came, the user's record says whether they are in. */
function* isDistributorNow() {
  const user = yield* askUntilAnswered(function* () {
    return yield* call(get<CurrentUserRecord>, '/api/v1/users/me');
  });
  return user.mlm_enabled;
}

function* reply({ type }: Action) {
  const isAccepted = type === acceptMlmInvitation.type;
  // The slice holds null while loading and an empty object after a failure, and neither has a
  // token to answer with.
  const { invitation } = yield* select(mlmInvitation.select);
  try {
    if (!invitation?.token) return;
    yield* send(invitation.token, isAccepted);
    if (isAccepted) {
      yield* put(reloadUser());
      // Reached also when the reply failed but the record shows that the reader is in.
      yield* put(stateGo({ type: 'root.mlm', payload: { group: 'profile' } }));
    } else {
      yield* put(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
    }
  } catch (error) {
    noticeError(failureOf(error).message);
  } finally {
    // Runs after success, failure and the early return alike, and so clears the `reply` that the
    // slice set when the button was pressed.
    yield* put(replyToMlmInvitationEnded());
  }
}
