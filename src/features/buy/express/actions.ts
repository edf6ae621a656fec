import { action } from '@/core/store/action';
import type { UserVoucher, UserVouchers } from '@/features/rewards/vouchers/records';
import type { OfferType } from './records';

const type = (name: string) => `vantorix/vantorixExpress/${name}`;

export const switchOfferType = action<{ type: OfferType }>(type('SWITCH_OFFER_TYPE'));
/** What is typed: money for who buys, coins for who sells. */
export const enterAmount = action<string>(type('ENTER_AMOUNT'));
/** On the website the address names the coin from then on. */
export const updateSelectedCoin = action<string>(type('UPDATE_SELECTED_COIN'));

/** The last order failed. */
export const setAlertWarning = action<{ title?: string; message: string }>(type('SET_ALERT_WARNING'));
export const clearAlertWarning = action(type('CLEAR_ALERT_WARNING'));

/** Goes through what is still missing, at last to the look at the order; or leaves it. */
export const lookAtOrder = action<boolean>(type('LOOK_AT_ORDER'));

export const fetchUserVoucher = action(type('LOAD_USER_VOUCHER'));
export const fetchUserVoucherDataSuccess = action<UserVouchers>(type('LOAD_USER_VOUCHER_SUCCESS'));
export const fetchUserVoucherDataError = action<{ error: string }>(type('LOAD_USER_VOUCHER_ERROR'));
/** For the next order; or none. */
export const selectVoucher = action<UserVoucher | null>(type('SELECT_VOUCHER'));
