import { defineSlice, type RootState } from '@/core/store';
import type { UserVoucher } from '@/features/rewards/vouchers/records';
import {
  clearAlertWarning,
  enterAmount,
  fetchUserVoucherDataSuccess,
  lookAtOrder,
  selectVoucher,
  setAlertWarning,
  switchOfferType,
  updateSelectedCoin,
} from './actions';
import type { OfferType } from './records';

interface ExpressState {
  offerType: OfferType;
  /** Lower case; empty until the user chooses one. */
  selectedCoin: string;
  /** It stays while the user verifies their number or deposits what is missing. */
  amount: string;
  /** The user wants to see the order that they are about to place. */
  isLooking: boolean;
  /** Why the last order failed. */
  error?: { title?: string; message: string };
  userVouchers: UserVoucher[];
  selectedVoucher: UserVoucher | null;
}

export const vantorixExpress = defineSlice<ExpressState>({
  key: 'vantorixExpress',
  initial: {
    offerType: 'buy',
    selectedCoin: '',
    amount: '',
    isLooking: false,
    userVouchers: [],
    selectedVoucher: null,
  },
  on: on => {
    // An amount of money is none of coins.
    on(switchOfferType, (state, { type }) =>
      type === state.offerType ? state : { ...state, offerType: type, amount: '' },
    );
    on(updateSelectedCoin, (state, selectedCoin) => ({
      ...state,
      selectedCoin,
      amount: state.offerType === 'sell' && selectedCoin !== state.selectedCoin ? '' : state.amount,
    }));
    on(enterAmount, (state, amount) => ({ ...state, amount }));
    on(lookAtOrder, (state, isLooking) => ({ ...state, isLooking }));
    on(setAlertWarning, (state, error) => ({ ...state, error }));
    on(clearAlertWarning, ({ error, ...state }) => state);
    on(fetchUserVoucherDataSuccess, (state, { user_vouchers: userVouchers = [] }) => ({
      ...state,
      userVouchers,
      // One that was used or has ended is promised to nobody any longer.
      selectedVoucher: userVouchers.find(({ id }) => id === state.selectedVoucher?.id) ?? null,
    }));
    on(selectVoucher, (state, selectedVoucher) => ({ ...state, selectedVoucher }));
  },
  resetAtLogout: true,
});

export const selectVantorixExpressOfferType = (state: RootState) => vantorixExpress.select(state).offerType;
export const selectVantorixExpressCreateOfferError = (state: RootState) => vantorixExpress.select(state).error;
export const selectVantorixExpressSelectedCoin = (state: RootState) => vantorixExpress.select(state).selectedCoin;
export const selectUserVoucher = (state: RootState) => vantorixExpress.select(state).userVouchers;
