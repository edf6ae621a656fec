/*
 * Holds the one page of friends that was asked for last, along with its tier and page number. A
 * request sets these and empties the list, and success or failure then completes the state.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import { fetchFriendsAndEarning, fetchFriendsAndEarningError, fetchFriendsAndEarningSuccess } from './actions';
import type { ReferredFriend } from './records';

interface FriendsState {
  /** Of whom the list is, and which page of it. */
  tier: 1 | 2;
  page: number;
  friendsAndEarning: ReferredFriend[];
  meta: PagingMeta | null;
  loading: boolean;
  error: string | null;
}

const nothing = { friendsAndEarning: [], meta: null };

export const friendsAndEarningList = defineSlice({
  key: 'friendsAndEarningList',
  initial: { tier: 1, page: 1, ...nothing, loading: false, error: null } as FriendsState,
  on: on => {
    // Nothing of the former state survives: { tier: 2 } gives tier 2, page 1, no rows and loading
    // true. The default page must equal the one in the saga, or the state would name another page
    // than the one fetched.
    on(fetchFriendsAndEarning, (_, { tier, page = 1 }) => ({ tier, page, ...nothing, loading: true, error: null }));
    // Tier and page stay as the request set them; the answer supplies the rows and meta.
    on(fetchFriendsAndEarningSuccess, (state, { friends_and_earning, meta }) => ({
      ...state,
      loading: false,
      error: null,
      meta,
      friendsAndEarning: friends_and_earning,
    }));
    on(fetchFriendsAndEarningError, (state, { error }) => ({ ...state, ...nothing, loading: false, error }));
  },
  resetAtLogout: true,
});
