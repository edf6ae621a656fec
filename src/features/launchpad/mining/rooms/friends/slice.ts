/*
 * Keeps one page of friends, its paging data and the last error. Requests for the list replace
 * everything, while invitations touch only the error, so the friends stay on screen when one
 * fails.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import { inviteFriends, minerFriends } from '../actions';
import type { MinerFriend } from '../records';

interface FriendsState {
  loading: boolean;
  /**
   * Null until a page has come, and by this the screen tells a failed list from a failed
   * invitation.
   */
  meta: PagingMeta | null;
  /** Why the list didn't come, or an invitation didn't go. */
  error: string | null;
  friendsList: MinerFriend[];
}

const nothing: FriendsState = { loading: false, meta: null, error: null, friendsList: [] };

export const minerFriendsSlice = defineSlice({
  key: 'minerFriends',
  initial: nothing,
  on: on => {
    on(minerFriends.request, () => ({ ...nothing, loading: true }));
    // The server sends the friends under the name `mining_rooms`.
    on(minerFriends.requestSuccess, (_, { mining_rooms, meta }) => ({ ...nothing, meta, friendsList: mining_rooms }));
    on(minerFriends.requestError, (_, { error }) => ({ ...nothing, error }));
    // Clearing the error first lets rows notice a second failure with the same text.
    on(inviteFriends.request, state => ({ ...state, error: null }));
    on(inviteFriends.requestError, (state, { error }) => ({ ...state, error }));
  },
  resetAtLogout: true,
});

export const selectFriendsList = (state: RootState) => minerFriendsSlice.select(state).friendsList;
export const selectMetaMinerFriends = (state: RootState) => minerFriendsSlice.select(state).meta;
export const selectIsLoadingMinerFriends = (state: RootState) => minerFriendsSlice.select(state).loading;
