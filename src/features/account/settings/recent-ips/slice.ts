/*
 * Keeps one page of used addresses and how its request stands. A new page replaces the old one
 * instead of being added to it.
 */
import { defineSlice } from '@/core/store';
import type { UsedIpPage } from '../device-management/records';
import { getRecentUsedIps, getRecentUsedIpsError, getRecentUsedIpsSuccess } from './actions';

export const settingsRecentUsedIps = defineSlice({
  key: 'settingsRecentUsedIps',
  initial: {
    loading: true,
    fetching: false,
    errorFetching: false,
    recentUsedIpsInfo: undefined as UsedIpPage | undefined,
  },
  on: on => {
    // The page already there stays while the next is fetched, and also if that fails.
    on(getRecentUsedIps, state => ({ ...state, loading: true, fetching: true, errorFetching: false }));
    on(getRecentUsedIpsSuccess, (_, recentUsedIpsInfo) => ({
      ...{ loading: false, fetching: false, errorFetching: false },
      recentUsedIpsInfo,
    }));
    on(getRecentUsedIpsError, state => ({ ...state, loading: false, fetching: false, errorFetching: true }));
  },
  resetAtLogout: true,
});
