/*
 * Holds the coin deposit that was loaded last, together with the state of the request for it. A
 * request raises `loading` and clears the former error; its success or failure lowers `loading`
 * again.
 */
import { defineSlice } from '@/core/store';
import type { CoinDeposit } from '../coin-deposits/records';
import { getDepositCoinDetails } from './actions';

interface DepositCoinDetailsState {
  error: string | null;
  loading: boolean;
  /** The one that was loaded last, whichever page asked for it. */
  depositCoinItem: CoinDeposit | null;
}

export const depositCoinDetails = defineSlice<DepositCoinDetailsState>({
  key: 'depositCoinDetails',
  initial: { error: null, loading: true, depositCoinItem: null },
  on: on => {
    // The former deposit stays in place while another loads or fails, so a reader has to compare
    // ids, as `useDepositCoinDetails` does.
    on(getDepositCoinDetails.request, state => ({ ...state, loading: true, error: null }));
    on(getDepositCoinDetails.requestSuccess, (state, depositCoinItem) => ({
      ...state,
      loading: false,
      depositCoinItem,
    }));
    on(getDepositCoinDetails.requestError, (state, { message }) => ({ ...state, loading: false, error: message }));
  },
  resetAtLogout: true,
});
