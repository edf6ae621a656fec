/*
 * Keeps the list of withdrawals, with one loading flag and one error text shared by loading the
 * list and taking a withdrawal over.
 */
import { defineSlice } from '@/core/store';
import {
  createTradeWithFiatWithdrawal,
  createTradeWithFiatWithdrawalError,
  fetchAwaitingFiatWithdrawal,
  fetchAwaitingFiatWithdrawalError,
  fetchAwaitingFiatWithdrawalSuccess,
} from './actions';
import type { AwaitingFiatWithdrawal } from './records';

interface AwaitingFiatWithdrawals {
  /** The list is on its way, or the trade with the one that was taken over. */
  loading: boolean;
  loaded: boolean;
  error: string | null;
  awaitingFiatWithdrawals: AwaitingFiatWithdrawal[];
}

/**
 * Loading is true from the start, so whoever reads the state before the first fetch sees a wait
 * and not an empty answer.
 */
const initial: AwaitingFiatWithdrawals = { loading: true, loaded: false, error: null, awaitingFiatWithdrawals: [] };

export const awaitingFiatWithdrawalsSlice = defineSlice({
  key: 'awaitingFiatWithdrawals',
  initial,
  on: on => {
    // The old list stays during a new load; loaded turns false to tell it from a current one.
    on(fetchAwaitingFiatWithdrawal, state => ({ ...state, loading: true, loaded: false, error: null }));
    on(fetchAwaitingFiatWithdrawalSuccess, (_, awaitingFiatWithdrawals) => ({
      loading: false,
      loaded: true,
      error: null,
      awaitingFiatWithdrawals,
    }));
    // A failed load empties the list, whose entries answered an earlier question. A failed
    // takeover keeps it, so another withdrawal can still be picked.
    on(fetchAwaitingFiatWithdrawalError, (_, { error }) => ({ ...initial, loading: false, error }));
    on(createTradeWithFiatWithdrawal, state => ({ ...state, loading: true, error: null }));
    on(createTradeWithFiatWithdrawalError, (state, { error }) => ({ ...state, loading: false, error }));
  },
});

export const selectAwaitingFiatWithdrawals = awaitingFiatWithdrawalsSlice.select;
