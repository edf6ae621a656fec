/*
 * Holds one page of lending requests with its paging data and the state of its loading.
 */
import type { ApiError } from '@/core/http';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { LendingTransaction } from '../records';
import { getTransactions } from './actions';

interface LendingTransactionsState {
  transactions: LendingTransaction[];
  meta: PagingMeta;
  /**
   * True from the start, so that the empty initial list is not taken for an answer.
   */
  loading: boolean;
  error: ApiError | null;
}

export const lendingTransactions = defineSlice({
  key: 'lendingTransactions',
  initial: { transactions: [], meta: {}, loading: true, error: null } as LendingTransactionsState,
  on: on => {
    on(getTransactions.request, (state, { isQuiet }) => (isQuiet ? state : { ...state, loading: true, error: null }));
    // The new page replaces the old one; nothing is appended.
    on(getTransactions.requestSuccess, (_, { lending_requests: transactions, meta }) => ({
      ...{ transactions, meta },
      loading: false,
      error: null,
    }));
    // Rows and `meta` stay as they were.
    on(getTransactions.requestError, (state, { error }) => ({ ...state, loading: false, error }));
  },
  resetAtLogout: true,
});
