/*
 * Keeps one wallet's page of deposits and the state of the proof dialog. Loading replaces the
 * page, and live news is worked into it through `withNews`. The dialog's fields go from opened to
 * submitting and then to closed or refused, apart from the loading fields. News about the deposit
 * in question can close the dialog as well.
 */
import { toLowerCase } from '@/core/amounts';
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { FiatDeposit } from '../../../fiat/deposit/records';
import { withNews } from '../history-list/withNews';
import {
  closeOwnershipProofDialog,
  loadFiatDeposits,
  loadFiatDepositsError,
  loadFiatDepositsSuccess,
  openOwnershipProofDialog,
  storeFiatDeposit,
  submitOwnershipProof,
  submitOwnershipProofError,
} from './actions';

interface FiatDepositHistory {
  /** Whose deposits the list holds, in lower case. */
  currency?: string;
  loading: boolean;
  errorLoading: boolean;
  fiatDeposits: FiatDeposit[];
  meta?: PagingMeta;
  /**
   * Kept apart from the deposit below: closing lowers this flag alone and leaves the deposit where
   * it is.
   */
  ownershipProofDialogOpened?: boolean;
  currentFiatDepositForProof?: FiatDeposit;
  ownershipProofErrorMessage?: string;
  /** The proof is on its way. */
  submittingOwnershipProof?: boolean;
}

/**
 * With no currency set, the first load counts as a change of wallet.
 */
const initial: FiatDepositHistory = { loading: false, errorLoading: false, fiatDeposits: [] };

/** The open question was about this deposit, and it asks for no proof any more: it was paid back, say. */
const isOver = ({ id, status }: FiatDeposit, { currentFiatDepositForProof }: FiatDepositHistory) =>
  id === currentFiatDepositForProof?.id && status !== 'locked_due_to_unverified_ownership';

export const fiatDepositHistory = defineSlice({
  key: 'fiatDepositHistory',
  initial,
  on: on => {
    // Both sides are compared in lower case, so `VND` after `vnd` is the same wallet and its rows
    // stay visible while the next page loads.
    on(loadFiatDeposits, (state, { currency }) => ({
      ...state,
      // Another wallet begins with an empty list, not with that of the one before.
      ...(toLowerCase(currency) !== state.currency && { fiatDeposits: [], meta: undefined }),
      currency: toLowerCase(currency),
      loading: true,
      errorLoading: false,
    }));
    // The answer is one page and takes the place of the rows before it; it is not appended.
    on(loadFiatDepositsSuccess, (state, { fiat_deposits, meta }) => ({
      ...state,
      fiatDeposits: fiat_deposits,
      meta,
      loading: false,
    }));
    on(loadFiatDepositsError, state => ({ ...state, errorLoading: true, loading: false }));
    // News without a deposit changes nothing. `isOver` looks at the state before the news: with a
    // question open about deposit 7, a refunded deposit 8 leaves it open, and a refunded deposit 7
    // closes it.
    on(storeFiatDeposit, (state, { fiatDeposit }) =>
      fiatDeposit
        ? {
            ...state,
            fiatDeposits: withNews(state.fiatDeposits, fiatDeposit, state),
            ...(isOver(fiatDeposit, state) && { ownershipProofDialogOpened: false }),
          }
        : state,
    );
    // Also clears what an earlier attempt left behind, since closing does not remove its error
    // message.
    on(openOwnershipProofDialog, (state, currentFiatDepositForProof) => ({
      ...state,
      currentFiatDepositForProof,
      ownershipProofDialogOpened: true,
      ownershipProofErrorMessage: undefined,
      submittingOwnershipProof: false,
    }));
    on(closeOwnershipProofDialog, state => ({
      ...state,
      ownershipProofDialogOpened: false,
      submittingOwnershipProof: false,
    }));
    on(submitOwnershipProof, state => ({
      ...state,
      ownershipProofErrorMessage: undefined,
      submittingOwnershipProof: true,
    }));
    // `ownershipProofDialogOpened` is left alone, so the refusal shows in the dialog that is still
    // open.
    on(submitOwnershipProofError, (state, ownershipProofErrorMessage) => ({
      ...state,
      ownershipProofErrorMessage,
      submittingOwnershipProof: false,
    }));
  },
  resetAtLogout: true,
});
