import { action } from '@/core/store/action';
import type { UserVoucher, UserVouchers } from './records';

const type = (name: string) => `vantorix/rewardCenter/items/${name}`;

/** Loads the vouchers that the user can use now. */
export const loadRewardCenterItems = action(type('LOAD_REWARD_CENTER_ITEMS'));
export const loadRewardCenterItemsSuccess = action<UserVouchers>(type('LOAD_REWARD_CENTER_ITEMS_SUCCESS'));
export const loadRewardCenterItemsError = action<{ error: string }>(type('LOAD_REWARD_CENTER_ITEMS_ERROR'));
/** The next order uses this one. */
export const selectVoucherToApply = action<UserVoucher>(type('SELECT_VOUCHER_TO_APPLY'));
export const clearApplyingVoucher = action(type('CLEAR_APPLYING_VOUCHER'));
