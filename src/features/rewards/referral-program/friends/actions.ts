import { action } from '@/core/store/action';
import type { FriendsPage } from './records';

const type = (name: string) => `vantorix/referralProgram/${name}`;

/** Friends of one tier, a page of them at a time. */
export const fetchFriendsAndEarning = action<{
  tier: 1 | 2;
  page?: number;
  perPage?: number;
  refreshingScreen?: string;
}>(type('FETCH_FRIENDS_AND_EARNING'));
export const fetchFriendsAndEarningSuccess = action<FriendsPage>(type('FETCH_FRIENDS_AND_EARNING_SUCCESS'));
export const fetchFriendsAndEarningError = action<{ error: string }>(type('FETCH_FRIENDS_AND_EARNING_ERROR'));
