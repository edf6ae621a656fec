import { action } from '@/core/store/action';
import type { ChangedVoucher, UserVoucher, UserVouchers, VoucherScope } from './records';

const type = (name: string) => `vantorix/rewardCenter/items/${name}`;

/** Loads the vouchers that the user can use now, or those of the other scope. */
export const loadRewardCenterItems = action<{ scoped?: VoucherScope; refreshingScreen?: string } | undefined>(
  type('LOAD_REWARD_CENTER_ITEMS'),
);
export const loadRewardCenterItemsSuccess = action<UserVouchers>(type('LOAD_REWARD_CENTER_ITEMS_SUCCESS'));
export const loadRewardCenterItemsError = action<{ error: string }>(type('LOAD_REWARD_CENTER_ITEMS_ERROR'));
/** Adds the voucher with this code to the user's own. */
export const connectVoucher = action<{ code: string; onSuccess(): void }>(type('CONNECT_VOUCHER'));
export const connectVoucherSuccess = action<ChangedVoucher>(type('CONNECT_VOUCHER_SUCCESS'));
export const connectVoucherError = action<{ error: string }>(type('CONNECT_VOUCHER_ERROR'));
/** Uses one that needs no order. */
export const redeemVoucher = action<UserVoucher>(type('REDEEM_VOUCHER'));
export const redeemVoucherSuccess = action<ChangedVoucher>(type('REDEEM_VOUCHER_SUCCESS'));
export const redeemVoucherError = action<{ error: string }>(type('REDEEM_VOUCHER_ERROR'));
/** The next order uses this one. */
export const selectVoucherToApply = action<UserVoucher>(type('SELECT_VOUCHER_TO_APPLY'));
export const clearApplyingVoucher = action(type('CLEAR_APPLYING_VOUCHER'));
/** Opens a tab of the reward centre, by its index. */
export const setCurrentTab = action<number>(type('SET_CURRENT_TAB'));
