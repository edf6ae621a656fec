/** The addresses to which the user sent coins lately, for the forms that send coins. */
import type { Feature } from '@/core/store';
import { watchRecentCoinAddress } from './routine';
import { recentCoinAddress } from './slice';

export { RecentCoinAddresses as default } from './RecentCoinAddresses';
export { recentCoinAddress, watchRecentCoinAddress };

export const recentCoinAddressFeature: Feature = {
  slices: [recentCoinAddress],
  routines: { watchRecentCoinAddress },
};
