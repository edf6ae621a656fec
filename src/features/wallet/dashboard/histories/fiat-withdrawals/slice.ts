/*
 * Keeps one wallet's page of withdrawals, the ids that are being cancelled and the one whose
 * account is being changed. Loads replace the page; answers to a cancellation and live news go
 * through `merge`. The ids are held apart from the records, so a fresh record from the server does
 * not wipe out what the user has under way.
 */
import { toLowerCase } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import { closeCreateDialog } from '../../../fiat/withdrawal/accounts/dialog/actions';
import type { FiatWithdrawal } from '../../../fiat/withdrawal/records';
import { withNews } from '../history-list/withNews';
import {
  cancelFiatWithdrawal,
  cancelFiatWithdrawalError,
  cancelFiatWithdrawalSuccess,
  cancelUpdateFiatWithdrawal,
  loadFiatWithdrawals,
  loadFiatWithdrawalsError,
  loadFiatWithdrawalsSuccess,
  openUpdateFiatWithdrawalDialog,
  updateFiatWithdrawal,
} from './actions';

interface FiatWithdrawalHistory {
  /** Whose withdrawals the list holds, in lower case. */
  currency?: string;
  loading: boolean;
  errorLoading: boolean;
  fiatWithdrawals: FiatWithdrawal[];
  meta: PagingMeta | null;
  /** The withdrawals that the server is asked to take back. */
  cancelling: number[];
  /** The withdrawal whose account is being replaced. */
  editingWithdrawalDetails: number | null;
}

const initial: FiatWithdrawalHistory = {
  loading: false,
  errorLoading: false,
  fiatWithdrawals: [],
  meta: null,
  cancelling: [],
  editingWithdrawalDetails: null,
};

/**
 * Hands the whole state to `withNews` as well as the rows, and leaves the other fields as they
 * were.
 */
const merge = (state: FiatWithdrawalHistory, changed: FiatWithdrawal): FiatWithdrawalHistory => ({
  ...state,
  fiatWithdrawals: withNews(state.fiatWithdrawals, changed, state),
});

/**
 * Takes anything with an `id`, so it serves both the returned withdrawal and the bare payload of a
 * failure. The other ids stay: `[9, 12]` becomes `[12]` once 9 is answered.
 */
const answered = (state: FiatWithdrawalHistory, { id }: { id: number }): FiatWithdrawalHistory => ({
  ...state,
  cancelling: state.cancelling.filter(one => one !== id),
});

export const fiatWithdrawalHistory = defineSlice({
  key: 'fiatWithdrawalHistory',
  initial,
  on: on => {
    // The same wallet in another spelling keeps its rows while it loads. `cancelling` is untouched
    // even for another wallet, as those requests may still be running.
    on(loadFiatWithdrawals, (state, { currency }) => ({
      ...state,
      // Another wallet begins with an empty list, not with that of the one before.
      ...(toLowerCase(currency) !== state.currency && { fiatWithdrawals: [], meta: null }),
      currency: toLowerCase(currency),
      loading: true,
      errorLoading: false,
    }));
    on(loadFiatWithdrawalsSuccess, (state, { fiat_withdrawals, meta }) => ({
      ...state,
      fiatWithdrawals: fiat_withdrawals,
      meta,
      loading: false,
    }));
    on(loadFiatWithdrawalsError, state => ({ ...state, errorLoading: true, loading: false }));
    on(cancelFiatWithdrawal, (state, { id }) => ({ ...state, cancelling: [...state.cancelling, id] }));
    // The new record and the end of the waiting arrive in one state, so the row is not drawn with
    // its old status and usable buttons in between.
    on(cancelFiatWithdrawalSuccess, (state, withdrawal) => answered(merge(state, withdrawal), withdrawal));
    // The record stays as it was, since a refused cancellation changed nothing.
    on(cancelFiatWithdrawalError, answered);
    on(updateFiatWithdrawal, merge);
    on(openUpdateFiatWithdrawalDialog, (state, { editingWithdrawalDetails }) => ({
      ...state,
      editingWithdrawalDetails,
    }));
    // Leaving the page and closing the dialog both end the edit. Without the first, the dialog
    // would open again on return.
    on([cancelUpdateFiatWithdrawal, closeCreateDialog], state => ({ ...state, editingWithdrawalDetails: null }));
  },
  resetAtLogout: true,
});
