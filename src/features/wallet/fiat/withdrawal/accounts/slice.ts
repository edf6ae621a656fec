import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import type { FiatWithdrawalDetail } from '../records';
import {
  type AccountKind,
  fetchAccountList,
  fetchAccountListError,
  fetchAccountListSuccess,
  fetchInitialAccountListSuccess,
} from './actions';
import { closeCreateDialog, createSuccess, openCreateDialog } from './dialog/actions';

interface AccountList {
  /** For which money the accounts are. */
  currency?: string;
  fetching: boolean;
  fetchError: boolean;
  fiatWithdrawalDetails: FiatWithdrawalDetail[];
  /** Of the last page that came. */
  meta: PagingMeta | null;
  createAccountDialogOpen: boolean;
  /** The account that the user added last: most likely the one they want to use. */
  createdAccountId?: number;
}

const initial: AccountList = {
  fetching: false,
  fetchError: false,
  fiatWithdrawalDetails: [],
  meta: null,
  createAccountDialogOpen: false,
};

/** A new account moves all others on: the last one of a page can come again with the next. */
const without = (list: FiatWithdrawalDetail[], known: FiatWithdrawalDetail[]) =>
  list.filter(one => !known.some(({ id }) => id === one.id));

export const withdrawalWizardAccountList = defineSlice({
  key: 'withdrawalWizardAccountList',
  initial,
  on: on => {
    on(fetchAccountList, (state, { currency }) => ({
      ...state,
      ...(currency !== state.currency && { fiatWithdrawalDetails: [], meta: null }),
      currency,
      fetching: true,
      fetchError: false,
    }));
    on(fetchInitialAccountListSuccess, (state, page) => ({ ...state, ...page, fetching: false }));
    on(fetchAccountListSuccess, (state, { fiatWithdrawalDetails: more, meta }) => ({
      ...state,
      fiatWithdrawalDetails: [...without(state.fiatWithdrawalDetails, more), ...more],
      meta,
      fetching: false,
    }));
    on(fetchAccountListError, state => ({ ...state, fetching: false, fetchError: true }));

    on(openCreateDialog, state => ({ ...state, createAccountDialogOpen: true }));
    on(closeCreateDialog, state => ({ ...state, createAccountDialogOpen: false }));
    on(createSuccess, (state, { fiatWithdrawalDetail: created }) => ({
      ...state,
      fiatWithdrawalDetails: [created, ...without(state.fiatWithdrawalDetails, [created])],
      createdAccountId: created.id,
    }));
  },
  resetAtLogout: true,
});

/** The accounts for one money. Until they are there, the store may hold those for another. */
export const selectAccountsFor =
  ({ currency }: Pick<AccountKind, 'currency'>) =>
  (state: RootState): AccountList => {
    const list = withdrawalWizardAccountList.select(state);
    return list.currency === currency ? list : initial;
  };
