/*
 * Keeps one virtual account at a time, with the currency it was asked for and how the request
 * stands. The request sets the currency, and success or failure carries it over, since neither
 * answer names it.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  fetchVirtualDepositAccount,
  fetchVirtualDepositAccountError,
  fetchVirtualDepositAccountSuccess,
} from './actions';
import type { VirtualAccount } from './records';

interface VirtualDepositAccountState {
  /** Of which money the account is. */
  currency?: string;
  loading: boolean;
  loaded: boolean;
  error: string | null;
  account: VirtualAccount | null;
}

const initial: VirtualDepositAccountState = { loading: true, loaded: false, error: null, account: null };

export const virtualDepositAccountSlice = defineSlice({
  key: 'virtualDepositAccount',
  initial,
  on: on => {
    // The previous account stays in place until the answer comes, so readers must look at loading
    // before they use it.
    on(fetchVirtualDepositAccount, (state, currency) => ({
      ...state,
      currency,
      loading: true,
      loaded: false,
      error: null,
    }));
    on(fetchVirtualDepositAccountSuccess, ({ currency }, account) => ({
      currency,
      loading: false,
      loaded: true,
      error: null,
      account,
    }));
    on(fetchVirtualDepositAccountError, ({ currency }, { error }) => ({
      currency,
      loading: false,
      loaded: false,
      error,
      account: null,
    }));
  },
  resetAtLogout: true,
});

/** The account for one money. Until it is asked for, the store may hold that for another. */
export const selectVirtualAccountFor = (currency: string) => (state: RootState) => {
  const known = virtualDepositAccountSlice.select(state);
  // If the store holds 'inr' and 'vnd' is asked for, this gives the initial state: loading, with
  // no account. Both results are existing objects, so useSelector sees no change between renders.
  return known.currency === currency ? known : initial;
};
