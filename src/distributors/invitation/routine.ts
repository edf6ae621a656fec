/*
 * Loads an invitation by its token and sends the user's answer to it. The loaded record goes into
 * the slice, and `reply` reads the token from there, so an answer needs a load that succeeded
 * before it. A failed load is put into the state as an error, a failed answer is raised as a
 * notice.
 */
import { call, put, select, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, post, segment } from '@/core/http';
import { reloadUser } from '@/core/session/actions';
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
  // A newer token cancels the load under way, so its late answer can't replace the newer
  // invitation.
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

function* reply({ type }: Action) {
  // The type alone tells the two answers apart: accepting sends `accepted=true`, rejecting
  // `accepted=false`.
  const isAccepted = type === acceptMlmInvitation.type;
  const { invitation } = yield* select(mlmInvitation.select);
  try {
    // Nothing is sent without a token, but `finally` still runs and ends the reply.
    if (!invitation?.token) return;
    yield* call(post, `${addressOf(invitation.token)}/reply?accepted=${isAccepted}`);
    if (isAccepted) {
      yield* put(reloadUser());
      yield* put(stateGo({ type: 'root.mlm', payload: { group: 'profile' } }));
    } else {
      yield* put(stateGo({ type: 'root.landing', payload: { mode: 'home' } }));
    }
  } catch (error) {
    noticeError(failureOf(error).message);
  } finally {
    // Put after success, failure and the early return alike, so that no outcome leaves the reply
    // open.
    yield* put(replyToMlmInvitationEnded());
  }
}
