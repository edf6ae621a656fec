import { toLowerCase } from '@/core/amounts';
import { updatePaginationDataWithNewObject } from '@/core/dates';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import { closeCreateDialog } from '@/wallet/fiat/withdrawal/accounts/dialog/actions';
import type { FiatWithdrawal } from '@/wallet/fiat/withdrawal/records';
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
  /** The withdrawal that the server is asked to take back. */
  cancelling?: number;
  /** The withdrawal whose account is being replaced. */
  editingWithdrawalDetails: number | null;
}

const initial: FiatWithdrawalHistory = {
  loading: false,
  errorLoading: false,
  fiatWithdrawals: [],
  meta: null,
  editingWithdrawalDetails: null,
};

/** The servers tell of every withdrawal; new ones belong on the first page of their own currency. */
function merge(state: FiatWithdrawalHistory, changed: FiatWithdrawal): FiatWithdrawalHistory {
  const { fiatWithdrawals: list, currency, meta } = state;
  const isFirstPage = (meta?.current_page ?? 1) === 1;
  const belongs =
    list.some(({ id }) => id === changed.id) || (toLowerCase(changed.currency) === currency && isFirstPage);
  return belongs ? { ...state, fiatWithdrawals: updatePaginationDataWithNewObject(list, changed) } : state;
}

export const fiatWithdrawalHistory = defineSlice({
  key: 'fiatWithdrawalHistory',
  initial,
  on: on => {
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
    on(cancelFiatWithdrawal, (state, { id }) => ({ ...state, cancelling: id }));
    on(cancelFiatWithdrawalSuccess, (state, withdrawal) => ({ ...merge(state, withdrawal), cancelling: undefined }));
    on(cancelFiatWithdrawalError, state => ({ ...state, cancelling: undefined }));
    on(updateFiatWithdrawal, merge);
    on(openUpdateFiatWithdrawalDialog, (state, { editingWithdrawalDetails }) => ({
      ...state,
      editingWithdrawalDetails,
    }));
    on([cancelUpdateFiatWithdrawal, closeCreateDialog], state => ({ ...state, editingWithdrawalDetails: null }));
  },
  resetAtLogout: true,
});
