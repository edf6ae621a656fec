/*
 * Keeps the page of blocked traders fetched last and, apart from it, the names unblocked since.
 * Unblocking doesn't edit the page: the selector leaves the removed names out when it reads.
 * Blocking a trader from an offer or a profile takes the name out of removed.
 */
import { defineSlice, type RootState } from '@/core/store';
import { updateBlocking } from '@/features/p2p/offers/offer-details/actions';
import { blockProfile } from '@/features/p2p/offers/profile/actions';
import {
  type BlackListPage,
  getBlackList,
  getBlackListError,
  getBlackListSuccess,
  removeBlocking,
  removeBlockingError,
  removeBlockingSuccess,
} from './actions';

interface BlackListState {
  fetching: boolean;
  error?: string;
  blackListInfo?: BlackListPage;
  /** They stay hidden, also when a list comes that was made before. */
  removed: string[];
}

const initial: BlackListState = { fetching: false, removed: [] };

/** Blocked anew, a trader has to be found here again. */
const without = (state: BlackListState, username?: string): BlackListState => ({
  ...state,
  removed: state.removed.filter(one => one !== username),
});

export const settingsBlacklist = defineSlice({
  key: 'settingsBlacklist',
  initial,
  on: on => {
    // The page fetched before stays in blackListInfo while the next one loads, and also if that
    // fails.
    on(getBlackList, state => ({ ...state, fetching: true, error: undefined }));
    on(getBlackListSuccess, (state, blackListInfo) => ({ ...state, fetching: false, error: undefined, blackListInfo }));
    on(getBlackListError, (state, { msg }) => ({ ...state, fetching: false, error: msg }));
    on(removeBlocking, state => ({ ...state, error: undefined }));
    on(removeBlockingError, state => ({ ...state, error: undefined }));
    on(removeBlockingSuccess, (state, username) => ({
      ...state,
      error: undefined,
      removed: [...state.removed, username],
    }));
    // Only blocking matters here. An unblocking from an offer changes nothing, so the name stays
    // until a fetched page comes without it.
    on(updateBlocking, (state, { username, value }) => (value ? without(state, username) : state));
    // Name and direction are read from meta; when that is absent, the state stays as it is.
    on(blockProfile, (state, _, { meta }) => (meta?.isBlocked ? without(state, meta.username) : state));
  },
  resetAtLogout: true,
});

/**
 * With minh and tuan fetched and tuan removed, it gives only minh; before the first fetch it gives
 * an empty list.
 */
export const selectBlockedNames = (state: RootState) => {
  const { blackListInfo, removed } = settingsBlacklist.select(state);
  return (blackListInfo?.blockings ?? [])
    .map(({ blockee_username }) => blockee_username)
    .filter(username => !removed.includes(username));
};
