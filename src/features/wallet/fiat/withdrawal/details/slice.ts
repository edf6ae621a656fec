/*
 * Holds the withdrawal that was opened last, with flags for its loading and its cancelling. A load
 * starts with `loadWithdrawalDetail` and ends in its success or its error, both of which clear
 * `loading`; a cancel goes through the same three steps with `cancelling`.
 */
import { defineSlice } from '@/core/store';
import type { FiatWithdrawal } from '../records';
import {
  cancelFiatWithdrawal,
  cancelFiatWithdrawalError,
  cancelFiatWithdrawalSuccess,
  loadWithdrawalDetail,
  loadWithdrawalDetailError,
  loadWithdrawalDetailSuccess,
} from './actions';

interface WithdrawalDetail {
  loaded: boolean;
  loading: boolean;
  errorMessage: string | null;
  /** There is no such withdrawal: trying again won't help. */
  isGone?: boolean;
  /** The one that was opened last: a page draws only its own. */
  fiatWithdrawal?: FiatWithdrawal;
  cancelling?: boolean;
}

const initial: WithdrawalDetail = { loaded: false, loading: false, errorMessage: null };

export const fiatWithdrawalDetail = defineSlice({
  key: 'fiatWithdrawalDetail',
  initial,
  on: on => {
    // The withdrawal of before stays in place during a load, so a reader has to compare ids before
    // drawing it.
    on(loadWithdrawalDetail, (state, { inBackground }) => ({
      ...state,
      errorMessage: null,
      isGone: false,
      loading: !inBackground,
    }));
    on(loadWithdrawalDetailSuccess, (state, fields) => ({ ...state, ...fields, loading: false }));
    on(loadWithdrawalDetailError, (state, { message, isGone }) => ({
      ...state,
      errorMessage: message,
      isGone,
      loading: false,
    }));
    on(cancelFiatWithdrawal, state => ({ ...state, cancelling: true }));
    // Just the flag changes here: the new status comes in with a later
    // `loadWithdrawalDetailSuccess`.
    on(cancelFiatWithdrawalSuccess, state => ({ ...state, cancelling: false }));
    on(cancelFiatWithdrawalError, state => ({ ...state, cancelling: false }));
  },
  resetAtLogout: true,
});
