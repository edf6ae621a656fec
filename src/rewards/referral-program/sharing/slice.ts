/*
 * Holds whether an invitation is being sent and why the last one failed. Each action replaces the
 * whole state, so a new attempt also clears the earlier error.
 */
import { defineSlice } from '@/core/store';
import { sendReferralEmail, sendReferralEmailError, sendReferralEmailSuccess } from './actions';

export const referralSharing = defineSlice({
  key: 'referralSharing',
  initial: { sending: false, error: null as string | null },
  on: on => {
    on(sendReferralEmail, () => ({ sending: true, error: null }));
    on(sendReferralEmailSuccess, () => ({ sending: false, error: null }));
    on(sendReferralEmailError, (_, { message }) => ({ sending: false, error: message }));
  },
  resetAtLogout: true,
});
