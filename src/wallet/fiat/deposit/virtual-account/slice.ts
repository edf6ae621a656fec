/*
 * Keeps the user's virtual deposit account together with the state of its loading, moved on by the
 * three fetch actions and reset at logout.
 */
import { defineSlice } from '@/core/store';
import {
  fetchVirtualDepositAccount,
  fetchVirtualDepositAccountError,
  fetchVirtualDepositAccountSuccess,
} from './actions';
import type { VirtualAccount } from './records';

interface VirtualDepositAccountState {
  loading: boolean;
  loaded: boolean;
  error: string | null;
  account: VirtualAccount | null;
}

/**
 * Loading begins as true, so that the time before the first fetch does not look like a finished
 * one without an account.
 */
const initial: VirtualDepositAccountState = { loading: true, loaded: false, error: null, account: null };

export const virtualDepositAccountSlice = defineSlice({
  key: 'virtualDepositAccount',
  initial,
  on: on => {
    // The account from before stays during a reload; a failure then clears it.
    on(fetchVirtualDepositAccount, state => ({ ...state, loading: true, loaded: false, error: null }));
    on(fetchVirtualDepositAccountSuccess, (_, account) => ({ loading: false, loaded: true, error: null, account }));
    on(fetchVirtualDepositAccountError, (_, { error }) => ({ loading: false, loaded: false, error, account: null }));
  },
  resetAtLogout: true,
});
