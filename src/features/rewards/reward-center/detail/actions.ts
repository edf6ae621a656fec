/*
 * Actions for loading one voucher's details: the request by id, the answer and the failure. The
 * answer is partial, as it may come without a voucher.
 */
import { action } from '@/core/store/action';
import type { ChangedVoucher } from '../../vouchers/records';

const type = (name: string) => `vantorix/rewardCenter/item-detail-modal/${name}`;

/** `voucherId` is the `id` of the user's own voucher. */
export const loadRewardCenterItemDetail = action<{ voucherId: number }>(type('LOAD_REWARD_CENTER_ITEM_DETAIL'));
export const loadRewardCenterItemDetailSuccess = action<Partial<ChangedVoucher>>(
  type('LOAD_REWARD_CENTER_ITEM_DETAIL_SUCCESS'),
);
export const loadRewardCenterItemDetailError = action<{ error: string }>(type('LOAD_REWARD_CENTER_ITEM_DETAIL_ERROR'));
