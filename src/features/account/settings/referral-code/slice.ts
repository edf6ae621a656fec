/*
 * Tracks whether a referral code change is running and why the last one failed. Each handler
 * returns a whole new state instead of spreading the old one.
 */
import { defineSlice } from '@/core/store';
import { updateReferralCode, updateReferralCodeError, updateReferralCodeSuccess } from './actions';

export const reducer = defineSlice({
  key: 'settingsReferralCode',
  initial: { updatingReferrer: false } as { updatingReferrer: boolean; error?: string },
  on: on => {
    // Leaving out the error here clears the message of the try before.
    on(updateReferralCode, () => ({ updatingReferrer: true }));
    on(updateReferralCodeSuccess, () => ({ updatingReferrer: false }));
    on(updateReferralCodeError, (_, { message }) => ({ updatingReferrer: false, error: message }));
  },
  resetAtLogout: true,
});
