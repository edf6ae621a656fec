import { defineSlice } from '@/core/store';
import { updateReferralCode, updateReferralCodeError, updateReferralCodeSuccess } from './actions';

export const reducer = defineSlice({
  key: 'settingsReferralCode',
  initial: { updatingReferrer: false },
  on: on => {
    on(updateReferralCode, () => ({ updatingReferrer: true }));
    on([updateReferralCodeSuccess, updateReferralCodeError], () => ({ updatingReferrer: false }));
  },
  resetAtLogout: true,
});
