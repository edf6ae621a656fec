import type { PagingMeta } from '@/core/location/records';
import { action } from '@/core/store/action';
import type { FiatWithdrawalDetail } from '../records';

const type = (name: string) => `vantorix/dashboard/wallets/fiat/withdrawal/wizard/account-list/${name}`;

/** Which accounts are meant: those for one currency, paid in one way. */
export interface AccountKind {
  currency: string;
  withdrawalType: string;
}
interface AccountPage {
  fiatWithdrawalDetails: FiatWithdrawalDetail[];
  meta: PagingMeta;
}

/** The first page is `initial`: it takes the place of what was there. */
export const fetchAccountList = action<AccountKind & { page: number; initial?: boolean }>(type('FETCH_ACCOUNT_LIST'));
export const fetchInitialAccountListSuccess = action<AccountPage>(type('FETCH_INITIAL_ACCOUNT_LIST_SUCCESS'));
export const fetchAccountListSuccess = action<AccountPage>(type('FETCH_ACCOUNT_LIST_SUCCESS'));
export const fetchAccountListError = action(type('FETCH_ACCOUNT_LIST_ERROR'));

export const deleteFiatWithdrawalDetails = action<
  AccountKind & { id: number /** Told once that is done, or has failed. */; doneCallback(): void }
>(type('item/DELETE_FIAT_WITHDRAWAL_DETAILS'));

/** Asks at which banks money arrives soonest. */
export const fetchBestBankNames = action<{
  currency: string;
  withdrawal_type: string;
  callback(isKnown: boolean, answer: unknown): void;
}>(type('FETCH_BEST_BANK_NAMES'));
