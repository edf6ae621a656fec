/*
 * Holds the one request that the detail page shows, along with the state of its loading.
 */
import { defineSlice } from '@/core/store';
import type { LendingTransaction } from '../records';
import { getDetails } from './actions';

interface LendingTransactionDetailState {
  transaction: LendingTransaction | null;
  loading: boolean;
  /** Why it could not be loaded. */
  error: string | null;
}

export const lendingTransactionDetail = defineSlice({
  key: 'lendingTransactionDetail',
  initial: { transaction: null, loading: true, error: null } as LendingTransactionDetailState,
  on: on => {
    // A quiet request returns the very same state, so asking again causes no render.
    on(getDetails.request, (state, { isQuiet }) => (isQuiet ? state : { ...state, loading: true, error: null }));
    on(getDetails.requestSuccess, (_, { transaction }) => ({ transaction, loading: false, error: null }));
    // The transaction stays, and the page prefers it to the error.
    on(getDetails.requestError, (state, { error }) => ({ ...state, loading: false, error }));
  },
  resetAtLogout: true,
});
