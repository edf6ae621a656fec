/*
 * Holds whether the confirmation dialog is open: it closes when dismissed and when the request
 * succeeds, while a failed request leaves it as it is.
 */
import { defineSlice } from '@/core/store';
import { closeAccountRequestSuccess, hideConfirm, showConfirm } from '@/features/verification/alerts/actions';

export const settingsCloseAccount = defineSlice({
  key: 'settingsCloseAccount',
  initial: { displayConfirm: false },
  on: on => {
    on(showConfirm, () => ({ displayConfirm: true }));
    on([hideConfirm, closeAccountRequestSuccess], () => ({ displayConfirm: false }));
  },
  resetAtLogout: true,
});
