/*
 * Holds the loaded bank accounts together with the state of the dialog that adds one. Accounts are
 * split into records by id and a list of ids, and both change together. Saving raises
 * `submitting`, and its success or its error lowers it again.
 */
import { defineSlice } from '@/core/store';
import type { BankAccount } from '../records';
import {
  closeCreateDialog,
  createAccount,
  createError,
  createSuccess,
  openCreateDialog,
  storeBankAccounts,
} from './actions';

interface FiatBankAccount {
  bankAccounts: Record<string, BankAccount>;
  /** In the order in which they are shown. */
  bankAccountIds: number[];
  submitting: boolean;
  errorMessage: string | null;
  createAccountDialogOpen: boolean;
}

const initial: FiatBankAccount = {
  bankAccounts: {},
  bankAccountIds: [],
  submitting: false,
  errorMessage: null,
  createAccountDialogOpen: false,
};

export const fiatBankAccountSlice = defineSlice({
  key: 'fiatBankAccount',
  initial,
  on: on => {
    // Replaces the former accounts instead of merging, so the store holds the latest answer alone.
    on(storeBankAccounts, (state, list) => ({
      ...state,
      bankAccounts: Object.fromEntries(list.map(account => [account.id, account])),
      bankAccountIds: list.map(({ id }) => id),
    }));
    on(createAccount, state => ({ ...state, errorMessage: null, submitting: true }));
    // The new account goes first: ids [4, 9] and a new 12 become [12, 4, 9].
    on(createSuccess, (state, { bankAccount }) => ({
      ...state,
      submitting: false,
      bankAccounts: { ...state.bankAccounts, [bankAccount.id]: bankAccount },
      bankAccountIds: [bankAccount.id, ...state.bankAccountIds],
    }));
    on(createError, (state, { message }) => ({ ...state, errorMessage: message, submitting: false }));
    on(openCreateDialog, state => ({ ...state, errorMessage: null, createAccountDialogOpen: true }));
    // Does not touch `submitting`: a save that is under way goes on after the dialog is closed.
    on(closeCreateDialog, state => ({ ...state, createAccountDialogOpen: false }));
  },
  resetAtLogout: true,
});
