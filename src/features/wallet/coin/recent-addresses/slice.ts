/*
 * Keeps the recent addresses as the server gave them, repeats included; each new answer replaces
 * the whole list.
 */
import { defineSlice } from '@/core/store';
import { getUsedCoinAddressSuccess } from './actions';
import type { RecentCoinAddress } from './records';

export const recentCoinAddress = defineSlice({
  key: 'recentCoinAddress',
  initial: { recentUsedAddress: [] as RecentCoinAddress[] },
  on: on => {
    on(getUsedCoinAddressSuccess, (_, recentUsedAddress) => ({ recentUsedAddress }));
  },
  resetAtLogout: true,
});
