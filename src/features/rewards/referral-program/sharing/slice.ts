/*
 * Holds the state of the invitation form: a request sets `sending` and notes the address, and
 * either outcome ends it.
 */
import { defineSlice } from '@/core/store';
import { sendReferralEmail, sendReferralEmailError, sendReferralEmailSuccess } from './actions';

interface SharingState {
  sending: boolean;
  error: string | null;
  /** Where the last invitation went. */
  invited?: string;
}

export const referralSharing = defineSlice({
  key: 'referralSharing',
  initial: { sending: false, error: null } as SharingState,
  on: on => {
    on(sendReferralEmail, (_, { email }) => ({ sending: true, error: null, invited: email }));
    on(sendReferralEmailSuccess, state => ({ ...state, sending: false }));
    // Built without the old state on purpose: `invited` falls away, and EmailInput lets the same
    // address be sent again.
    on(sendReferralEmailError, (_, { message }) => ({ sending: false, error: message }));
  },
  resetAtLogout: true,
});
