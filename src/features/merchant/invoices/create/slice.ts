/*
 * Holds one flag, true between startSubmitting and doneSubmitting; as it is the whole state, the
 * handlers replace the state outright.
 */
import { defineSlice } from '@/core/store';
import { doneSubmitting, startSubmitting } from './actions';

export const merchantInvoiceCreate = defineSlice({
  key: 'merchantInvoiceCreate',
  initial: { submitting: false },
  on: on => {
    on(startSubmitting, () => ({ submitting: true }));
    on(doneSubmitting, () => ({ submitting: false }));
  },
  resetAtLogout: true,
});
