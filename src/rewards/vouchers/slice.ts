/*
 * Keeps the vouchers, how their loading stands, and the one voucher chosen for the next order. A
 * load that starts or fails leaves list and choice alone; one that succeeds replaces the list and
 * looks the choice up in it again.
 */
import { defineSlice, type RootState } from '@/core/store';
import {
  clearApplyingVoucher,
  loadRewardCenterItems,
  loadRewardCenterItemsError,
  loadRewardCenterItemsSuccess,
  selectVoucherToApply,
} from './actions';
import type { UserVoucher } from './records';

interface RewardCenterItems {
  data: UserVoucher[];
  loading: boolean;
  error: string | null;
  /** Chosen for the next order. */
  applyingVoucher: UserVoucher | null;
}

export const rewardCenterItemsSlice = defineSlice<RewardCenterItems>({
  key: 'rewardCenterItems',
  initial: { data: [], loading: false, error: null, applyingVoucher: null },
  on: on => {
    on(loadRewardCenterItems, state => ({ ...state, loading: true, error: null }));
    // With voucher 7 chosen, an answer with 3 and 7 keeps the choice but takes the new record of
    // 7. An answer with only 3, or without user_vouchers, makes it null.
    on(loadRewardCenterItemsSuccess, ({ applyingVoucher }, { user_vouchers: data = [] }) => ({
      data,
      loading: false,
      error: null,
      // One that has ended or was used elsewhere is promised to nobody any longer.
      applyingVoucher: data.find(({ id }) => id === applyingVoucher?.id) ?? null,
    }));
    on(loadRewardCenterItemsError, (state, { error }) => ({ ...state, loading: false, error }));
    on(selectVoucherToApply, (state, applyingVoucher) => ({ ...state, applyingVoucher }));
    on(clearApplyingVoucher, state => ({ ...state, applyingVoucher: null }));
  },
  resetAtLogout: true,
});

export const selectRewardCenterItems = (state: RootState) => rewardCenterItemsSlice.select(state).data;
export const selectApplyingVoucher = (state: RootState) => rewardCenterItemsSlice.select(state).applyingVoucher;
