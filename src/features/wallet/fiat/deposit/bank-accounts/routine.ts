/*
 * Loads the accounts at a bank and saves new ones, and passes the results to the slice. A failed
 * load is shown as a toast, while a failed save goes to the store, where the open dialog shows it.
 */
import { call, put, takeLatest, takeLeading } from 'typed-redux-saga';
import { failureOf, get, postOnce } from '@/core/http';
import type { ActionOf } from '@/core/store';
import { noticeError } from '@/core/toast';
import type { BankAccount } from '../records';
import {
  closeCreateDialog,
  createAccount,
  createError,
  createSuccess,
  fetchBankAccounts,
  storeBankAccounts,
} from './actions';

export function* watchFiatBankAccount() {
  // A newer request cancels the handling of the older one, so a late answer for a former bank
  // cannot replace the present list.
  yield* takeLatest(fetchBankAccounts, handleFetchBankAccounts);
  // A second press while the first one is on its way would save the account twice.
  yield* takeLeading(createAccount, handleCreateAccount);
}

function* handleFetchBankAccounts({ payload }: ActionOf<typeof fetchBankAccounts>) {
  const { bankName, handleEmptyBankAccount } = payload;
  try {
    const accounts = yield* call(get<BankAccount[]>, '/api/v1/bank_accounts/', { bank_name: bankName });
    // The empty list is still stored afterwards, which clears the accounts of another bank.
    if (accounts.length === 0) handleEmptyBankAccount?.();
    yield* put(storeBankAccounts(accounts));
  } catch (error) {
    noticeError(failureOf(error).message);
  }
}

function* handleCreateAccount({ payload }: ActionOf<typeof createAccount>) {
  const { payment_details, country_code, callback } = payload;
  try {
    const bankAccount = yield* postOnce<BankAccount>('/api/v1/bank_accounts', { ...payment_details, country_code });
    yield* put(closeCreateDialog());
    // Has to come before the callback, which selects the account by an id that the list must
    // already hold.
    yield* put(createSuccess({ bankAccount }));
    callback?.(bankAccount.id);
  } catch (error) {
    yield* put(createError({ message: failureOf(error).message }));
  }
}
