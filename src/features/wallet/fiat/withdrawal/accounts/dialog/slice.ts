/*
 * Tracks one attempt to save in the dialog, and the request to choose the account afterwards.
 * Creating an account and changing a withdrawal's account share the same begin and error handling,
 * so the dialog need not know which of them is running. Whether the dialog is open is kept in the
 * account list's slice.
 */
import { defineSlice } from '@/core/store';
import {
  closeCreateDialog,
  createAccount,
  createError,
  createSuccess,
  forceAutoSelectBankIfPossible,
  forceAutoSelectBankIfPossibleComplete,
  updateWithdrawalDetails,
  updateWithdrawalDetailsError,
  updateWithdrawalDetailsSuccess,
} from './actions';

interface CreateAccountDialogState {
  loaded: boolean;
  loading: boolean;
  submitting: boolean;
  submitError: null;
  /** Why the last attempt failed. */
  errorMessage: string | null;
  /** From the new account on until the list has chosen it. */
  forceAutoSelectBankIfPossible?: boolean;
}

const initial: CreateAccountDialogState = {
  loaded: false,
  loading: false,
  submitting: false,
  submitError: null,
  errorMessage: null,
};

export const fiatWithdrawalCreateAccountDialog = defineSlice({
  key: 'fiatWithdrawalCreateAccountDialog',
  initial,
  on: on => {
    // The next time it is about another account.
    on(closeCreateDialog, state => ({ ...state, errorMessage: null }));
    // Clears the old message, so that it does not stand beside a running attempt.
    const begin = (state: CreateAccountDialogState) => ({ ...state, errorMessage: null, submitting: true });
    on(createAccount, begin);
    on(updateWithdrawalDetails, begin);
    // Closing leaves `submitting` alone, so it is these successes that end it, even though the
    // dialog is closed just before them.
    const end = (state: CreateAccountDialogState) => ({ ...state, submitting: false });
    on(createSuccess, end);
    on(updateWithdrawalDetailsSuccess, end);
    on([createError, updateWithdrawalDetailsError], (state, { message }) => ({
      ...state,
      errorMessage: message,
      submitting: false,
    }));
    // Stays set until the list reports back, so the choice can wait for the account to turn up
    // there.
    on(forceAutoSelectBankIfPossible, state => ({ ...state, forceAutoSelectBankIfPossible: true }));
    on(forceAutoSelectBankIfPossibleComplete, state => ({ ...state, forceAutoSelectBankIfPossible: false }));
  },
  resetAtLogout: true,
});
