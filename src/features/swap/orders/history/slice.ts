/*
 * Holds the chosen tab and pair, and how the last load went. Choosing either one or starting a
 * load sets `loading` and clears the error; success and failure both end it.
 */
import type { PagingMeta } from '@/core/location/records';
import type { SwapTabStatus } from '@/core/market/records';
import { defineSlice, type RootState } from '@/core/store';
import { loadSwaps, loadSwapsError, loadSwapsSuccess, setSwapHistoryFilters, setSwapHistoryTabStatus } from './actions';
import type { SwapHistoryFilters } from './records';

interface SwapHistoryState {
  tabStatus: SwapTabStatus;
  filters: SwapHistoryFilters;
  /**
   * True from the start and from the moment a tab or pair changes, before any request is made, so
   * the list shows its skeleton and not the empty box.
   */
  loading: boolean;
  /** Why the last load failed. */
  error: string | null;
  meta?: PagingMeta;
}

/** What the history shows. The orders themselves are those of the live market. */
export const swapHistory = defineSlice({
  key: 'swapHistory',
  initial: { tabStatus: 'opening', filters: {}, loading: true, error: null } as SwapHistoryState,
  on: on => {
    on(setSwapHistoryTabStatus, (state, tabStatus) => ({ ...state, tabStatus, loading: true, error: null }));
    on(setSwapHistoryFilters, (state, filters) => ({ ...state, filters, loading: true, error: null }));
    on(loadSwaps, state => ({ ...state, loading: true, error: null }));
    on(loadSwapsSuccess, (state, { meta }) => ({ ...state, loading: false, meta }));
    // `meta` stays as it was, so a failed load does not lose the paging of the last good one.
    on(loadSwapsError, (state, { error }) => ({ ...state, loading: false, error }));
  },
  resetAtLogout: true,
});

export const selectSwapHistoryState = (state: RootState) => swapHistory.select(state);
