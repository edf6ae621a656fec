import type { Feature } from '@/core/store';
import { watchRewardCenterItems } from './routine';
import { rewardCenterItemsSlice } from './slice';

/** For pages whose orders can use a voucher. */
export const vouchersFeature: Feature = {
  slices: [rewardCenterItemsSlice],
  routines: { watchRewardCenterItems },
};
