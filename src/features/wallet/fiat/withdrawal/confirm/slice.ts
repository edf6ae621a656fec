/*
 * Keeps the one flag that tells whether a withdrawal is being sent.
 */
import { defineSlice } from '@/core/store';
import {
  confirmFiatWithdrawal,
  confirmFiatWithdrawalError,
  confirmFiatWithdrawalSuccess,
  prepareAwaitingFiatWithdrawal,
  prepareAwaitingFiatWithdrawalError,
  prepareAwaitingFiatWithdrawalSuccess,
} from './actions';

export const withdrawalFiatWizardConfirm = defineSlice({
  key: 'withdrawalFiatWizardConfirm',
  initial: { submitting: false },
  on: on => {
    // Both ways share the flag, so each of the four outcomes below must clear it; an outcome left
    // out would keep the button loading and the checkbox locked.
    on([confirmFiatWithdrawal, prepareAwaitingFiatWithdrawal], state => ({ ...state, submitting: true }));
    on(
      [
        confirmFiatWithdrawalSuccess,
        confirmFiatWithdrawalError,
        prepareAwaitingFiatWithdrawalSuccess,
        prepareAwaitingFiatWithdrawalError,
      ],
      state => ({ ...state, submitting: false }),
    );
  },
  resetAtLogout: true,
});
