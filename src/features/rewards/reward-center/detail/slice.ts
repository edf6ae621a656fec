/*
 * Holds the voucher last loaded for the detail sheet. Null means that nothing was loaded yet, an
 * empty list that no voucher came.
 */
import { defineSlice } from '@/core/store';
import type { UserVoucher } from '../../vouchers/records';
import {
  loadRewardCenterItemDetail,
  loadRewardCenterItemDetailError,
  loadRewardCenterItemDetailSuccess,
} from './actions';

interface RewardCenterItemDetail {
  /** An empty list when there is no such voucher. */
  data: UserVoucher | never[] | null;
  loading: boolean;
  error: string | null;
}

export const rewardCenterItemDetailSlice = defineSlice<RewardCenterItemDetail>({
  key: 'rewardCenterItemDetail',
  initial: { data: null, loading: false, error: null },
  on: on => {
    on(loadRewardCenterItemDetail, state => ({ ...state, loading: true, error: null }));
    // An answer without `user_voucher` becomes the empty list through the default value.
    on(loadRewardCenterItemDetailSuccess, (_, { user_voucher = [] }) => ({
      data: user_voucher,
      loading: false,
      error: null,
    }));
    // Also leaves an empty list, so only `error` separates a failure from a missing voucher.
    on(loadRewardCenterItemDetailError, (_, { error }) => ({ data: [], loading: false, error }));
  },
  resetAtLogout: true,
});
