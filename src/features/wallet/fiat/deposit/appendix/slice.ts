/*
 * Keeps, by deposit id, whether its proof is being sent and why the last attempt failed. Sending
 * raises the flag and clears the old message, and a failure stores its message. Only the reset
 * lowers the flag, so it has to follow success and failure alike.
 */
import { defineSlice } from '@/core/store';
import { resetAppendixSubmitting, submitAppendixForm, submitAppendixFormError } from './actions';

interface AppendixDialog {
  /** By the id of the deposit, as the messages are. */
  appendixSubmitting: Record<number, boolean>;
  /** Why a proof was refused. */
  message: Record<number, string | null>;
}

const initial: AppendixDialog = { appendixSubmitting: {}, message: {} };

export const appendixDialogSlice = defineSlice({
  key: 'appendixDialog',
  initial,
  on: on => {
    on(submitAppendixForm, ({ appendixSubmitting, message }, { fiatDepositId: id }) => ({
      appendixSubmitting: { ...appendixSubmitting, [id]: true },
      message: { ...message, [id]: null },
    }));
    on(submitAppendixFormError, (state, { fiatDepositId, message }) => ({
      ...state,
      message: { ...state.message, [fiatDepositId]: message },
    }));
    // Leaves the message alone, because the routine also sends this straight after an error, whose
    // text must stay readable.
    on(resetAppendixSubmitting, (state, { fiatDepositId }) => ({
      ...state,
      appendixSubmitting: { ...state.appendixSubmitting, [fiatDepositId]: false },
    }));
  },
  resetAtLogout: true,
});
