import { action } from '@/core/store/action';
import type { BankAccount } from '../records';

const type = (name: string) => `vantorix/dashboard/wallets/fiat/deposit/bank-accounts/${name}`;

/** Loads the user's accounts at a bank. Somebody without any there has nothing to choose, and is told so. */
export const fetchBankAccounts = action<{ bankName: string; handleEmptyBankAccount?: () => void }>(
  type('FECTH_BANK_ACCOUNTS'),
);
export const storeBankAccounts = action<BankAccount[]>(type('STORE_BANK_ACCOUNTS'));

export const openCreateDialog = action(type('OPEN_CREATE_DIALOG'));
export const closeCreateDialog = action(type('CLOSE_CREATE_DIALOG'));

interface NewBankAccount {
  payment_details: Record<string, string | undefined>;
  country_code: string;
  /** Given the id of the new account. */
  callback?: (id: number) => void;
}
export const createAccount = action<NewBankAccount>(type('CREATE_ACCOUNT'));
export const createSuccess = action<{ bankAccount: BankAccount }>(type('CREATE_SUCCESS'));
export const createError = action<{ message: string }>(type('CREATE_ERROR'));
