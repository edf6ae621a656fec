/*
 * Holds the one record that the details page works with, and the flags for loading and cancelling
 * it. Loads replace the record, while socket news replaces it only if isSame finds the same id and
 * kind.
 */
import { defineSlice } from '@/core/store';
import { isCoinGift, type SentCoin } from '../standing';
import {
  cancelCoinGift,
  cancelCoinWithdrawal,
  cancelEnded,
  fetchCoinGift,
  fetchCoinWithdrawal,
  sentCoinChanged,
  sentCoinLoaded,
  sentCoinNotLoaded,
} from './actions';

interface WithdrawalCoinDetailsState {
  loading: boolean;
  /** Why the last load failed. */
  error: string | null;
  /**
   * Survives the start and the failure of another load, so it may belong to a page shown before;
   * readers must compare it with the one they want.
   */
  withdrawalItem: SentCoin | null;
  cancelling: boolean;
}

/** Withdrawals and gifts are counted apart: both can have the same id. */
export const isSame = (one: SentCoin | null, other: SentCoin) =>
  one?.id === other.id && isCoinGift(one) === isCoinGift(other);

export const withdrawalCoinDetails = defineSlice({
  key: 'withdrawalCoinDetails',
  initial: { loading: false, error: null, withdrawalItem: null, cancelling: false } as WithdrawalCoinDetailsState,
  on: on => {
    on([fetchCoinWithdrawal, fetchCoinGift], state => ({ ...state, loading: true, error: null }));
    on(sentCoinLoaded, (state, withdrawalItem) => ({ ...state, loading: false, withdrawalItem }));
    on(sentCoinNotLoaded, (state, { message }) => ({ ...state, loading: false, error: message }));
    // News of another record returns the state untouched. With nothing loaded isSame is false too,
    // so news can't fill an empty page.
    on(sentCoinChanged, (state, changed) =>
      isSame(state.withdrawalItem, changed) ? { ...state, withdrawalItem: changed } : state,
    );
    on([cancelCoinWithdrawal, cancelCoinGift], state => ({ ...state, cancelling: true }));
    on(cancelEnded, state => ({ ...state, cancelling: false }));
  },
  resetAtLogout: true,
});
