/*
 * Names what can happen to one invitation: it is fetched by its token, answered one way or the
 * other, and the end of the answer is announced. Accepting and rejecting carry no payload, so the
 * token has to come from the store.
 */
import { action } from '@/core/store/action';
import type { MlmInvitation } from './records';

const type = (name: string) => `vantorix/mlm/invitation/${name}`;

/** By its token. */
export const fetchMlmInvitation = action<string>(type('FETCH_MLM_INVITATION'));
export const fetchMlmInvitationSuccess = action<MlmInvitation>(type('FETCH_MLM_INVITATION_SUCCESS'));
export const fetchMlmInvitationError = action<{ error: string }>(type('FETCH_MLM_INVITATION_ERROR'));
export const acceptMlmInvitation = action(type('ACCEPT_MLM_INVITATION'));
export const rejectMlmInvitation = action(type('REJECT_MLM_INVITATION'));
/** The answer has arrived, or it could not be given. */
export const replyToMlmInvitationEnded = action(type('REPLY_TO_MLM_INVITATION_ENDED'));
