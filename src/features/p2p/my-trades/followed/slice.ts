/*
 * Keeps one entry for each followable type, with its trades, paging and load state. Each action
 * names its type and changes that entry alone, so one list can fail while the other stays.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import { loadFollowedTradesError, loadFollowedTradesSuccess, loadMyFollowedTradesList } from './actions';
import { FOLLOWABLE_TYPES, type FollowableType, type FollowedTrade } from './records';

interface FollowedEntry {
  followedTrades?: FollowedTrade[];
  loading: boolean;
  meta?: PagingMeta;
  error: string | null;
}

/**
 * Loading is true from the start, so that a list nobody has asked for yet is not taken for an
 * empty one. Both types share this object, which works because the handlers copy and never modify
 * it.
 */
const nothing: FollowedEntry = { error: null, loading: true };

/** What the user follows, by its type. */
export const followedTradesSlice = defineSlice<Record<FollowableType, FollowedEntry>>({
  key: 'followedTrades',
  initial: { [FOLLOWABLE_TYPES.trade]: nothing, [FOLLOWABLE_TYPES.instantOrder]: nothing },
  on: on => {
    // The trades shown so far stay in place while another page loads.
    on(loadMyFollowedTradesList, (state, { followableType }) => ({
      ...state,
      [followableType]: { ...state[followableType], loading: true, error: null },
    }));
    on(loadFollowedTradesSuccess, (state, { followableType, followed_trades, meta }) => ({
      ...state,
      [followableType]: { followedTrades: followed_trades, loading: false, meta, error: null },
    }));
    on(loadFollowedTradesError, (state, { followableType, error }) => ({
      ...state,
      [followableType]: { ...state[followableType], followedTrades: [], loading: false, error: error.message },
    }));
  },
  resetAtLogout: true,
});

export const selectFollowed = (followableType: FollowableType) => (state: RootState) =>
  followedTradesSlice.select(state)[followableType];
