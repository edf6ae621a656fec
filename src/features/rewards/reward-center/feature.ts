/*
 * Brings the reward centre's one slice, for the details of a voucher, and its two watching
 * routines to the store.
 */
import type { Feature } from '@/core/store';
import { watchRewardCenterItemDetail } from './detail/routine';
import { rewardCenterItemDetailSlice } from './detail/slice';
import { watchVoucherCommands } from './routine';

export const rewardCenterFeature: Feature = {
  slices: [rewardCenterItemDetailSlice],
  routines: { watchRewardCenterItemDetail, watchVoucherCommands },
};
