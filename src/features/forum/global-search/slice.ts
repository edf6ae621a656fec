/*
 * Holds the last searched text with its three results (P2P coins, swap coins, forum posts) and the
 * chosen result screen. A search action marks its own part as loading, and the matching success
 * action replaces that part and ends the loading. Setting a text must come before the searches for
 * it, as in searchFor: it puts the forum part back to its initial value, which would also wipe a
 * loading mark set earlier. The selectors at the end read single fields, so a component redraws
 * for its own part and not for the others.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice, type RootState } from '@/core/store';
import type { ForumPost } from '../posts/records';
import * as actions from './actions';
import type { Matches, P2PMatchedCoin, ResultScreenName, SwapMatchedCoin } from './records';

interface GlobalSearchState {
  searchStr: string;
  p2pResult: Matches<P2PMatchedCoin> & { isLoading: boolean };
  swapResult: Matches<SwapMatchedCoin> & { isLoading: boolean };
  /**
   * The meta is missing until a search has succeeded and again after one has failed. The error is
   * there from a failure until the next search or the next text.
   */
  forumResult: { matchedPosts: ForumPost[]; isLoading: boolean; meta?: PagingMeta; error?: string };
  searchResultScreen: ResultScreenName | '';
}

const initial: GlobalSearchState = {
  searchStr: '',
  p2pResult: { matchedCoins: [], matchedCoinMapping: {}, isLoading: false },
  swapResult: { matchedCoins: [], matchedCoinMapping: {}, isLoading: false },
  forumResult: { matchedPosts: [], isLoading: false },
  searchResultScreen: '',
};

/** What was searched for last, and what was found. */
export const globalSearchSlice = defineSlice<GlobalSearchState>({
  key: 'globalSearch',
  initial,
  on: on => {
    on(actions.setGlobalSearchString, (state, searchStr) => ({
      ...state,
      searchStr,
      forumResult: initial.forumResult, // the posts for another text
    }));
    // The coins found before stay while the new search runs, so looking again for the same text
    // does not empty the list.
    on(actions.searchP2P, state => ({ ...state, p2pResult: { ...state.p2pResult, isLoading: true } }));
    on(actions.searchP2PSuccess, (state, found) => ({ ...state, p2pResult: { ...found, isLoading: false } }));
    on(actions.searchSwap, state => ({ ...state, swapResult: { ...state.swapResult, isLoading: true } }));
    // The new mapping replaces the old one whole, so figures merged in by
    // calculateSwapPricesSuccess are gone until they are calculated again.
    on(actions.searchSwapSuccess, (state, found) => ({ ...state, swapResult: { ...found, isLoading: false } }));
    // Figures arrive for one coin at a time and are laid over its match; the other matches keep
    // their identity.
    on(actions.calculateSwapPricesSuccess, (state, { key, ...figures }) => {
      const { matchedCoinMapping } = state.swapResult;
      const match = matchedCoinMapping[key];
      // The figures may belong to a search that has been replaced since. Without this check a coin
      // that is no longer found would come back as an entry made of figures alone.
      if (!match) return state;
      const priced = { ...matchedCoinMapping, [key]: { ...match, ...figures } };
      return { ...state, swapResult: { ...state.swapResult, matchedCoinMapping: priced } };
    });
    on(actions.searchForum, state => ({
      ...state,
      forumResult: { ...state.forumResult, isLoading: true, error: undefined },
    }));
    // The posts take the place of those held, also when a further page was asked for; nothing is
    // appended.
    on(actions.searchForumSuccess, (state, { posts: matchedPosts, meta }) => ({
      ...state,
      forumResult: { matchedPosts, meta, isLoading: false },
    }));
    // Posts from an earlier page go as well, so an error does not stand beside old results.
    on(actions.searchForumError, (state, { message: error }) => ({
      ...state,
      forumResult: { matchedPosts: [], isLoading: false, error },
    }));
    on(actions.setSearchResultScreen, (state, searchResultScreen) => ({ ...state, searchResultScreen }));
  },
  resetAtLogout: true,
});

const { select } = globalSearchSlice;
export const selectGlobalSearchString = (state: RootState) => select(state).searchStr;
export const selectP2PSearchResults = (state: RootState) => select(state).p2pResult.matchedCoins;
export const selectP2PSearchInProgress = (state: RootState) => select(state).p2pResult.isLoading;
/**
 * The mapping may have no entry for the coin, hence the undefined in the type.
 */
export const selectP2PMatchedCoin = (state: RootState, coin: string): P2PMatchedCoin | undefined =>
  select(state).p2pResult.matchedCoinMapping[coin];
export const selectSwapSearchResults = (state: RootState) => select(state).swapResult.matchedCoins;
export const selectSwapSearchInProgress = (state: RootState) => select(state).swapResult.isLoading;
export const selectSwapMatchedCoin = (state: RootState, key: string): SwapMatchedCoin | undefined =>
  select(state).swapResult.matchedCoinMapping[key];
export const selectForumSearchResults = (state: RootState) => select(state).forumResult.matchedPosts;
export const selectForumSearchInProgress = (state: RootState) => select(state).forumResult.isLoading;
export const selectForumSearchMeta = (state: RootState) => select(state).forumResult.meta;
export const selectForumSearchError = (state: RootState) => select(state).forumResult.error;
export const selectSearchResultScreen = (state: RootState) => select(state).searchResultScreen;
