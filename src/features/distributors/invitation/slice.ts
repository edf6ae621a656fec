import { defineSlice } from '@/core/store';
import {
  acceptMlmInvitation,
  fetchMlmInvitation,
  fetchMlmInvitationError,
  fetchMlmInvitationSuccess,
  rejectMlmInvitation,
  replyToMlmInvitationEnded,
} from './actions';
import type { MlmInvitation } from './records';

interface InvitationState {
  loading: boolean;
  loaded: boolean;
  error: string | null;
  /** Absent while it is loaded, empty where it could not be. */
  invitation: Partial<MlmInvitation> | null;
  /** What the reader has said, while it is on its way: they say it once. */
  reply?: 'accepted' | 'rejected';
}

const initial: InvitationState = { loading: true, loaded: false, error: null, invitation: {} };

export const mlmInvitation = defineSlice({
  key: 'mlmInvitation',
  initial,
  on: on => {
    on(fetchMlmInvitation, () => ({ ...initial, invitation: null }));
    on(fetchMlmInvitationSuccess, (_, invitation) => ({ loading: false, loaded: true, error: null, invitation }));
    on(fetchMlmInvitationError, (_, { error }) => ({ ...initial, loading: false, error }));
    on(acceptMlmInvitation, state => ({ ...state, reply: 'accepted' }));
    on(rejectMlmInvitation, state => ({ ...state, reply: 'rejected' }));
    on(replyToMlmInvitationEnded, state => ({ ...state, reply: undefined }));
  },
  resetAtLogout: true,
});
