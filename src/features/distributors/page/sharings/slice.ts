/*
 * Holds one page of stories and how its request stands, as told by the three actions.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { LaeSharing } from '../../learn-and-earn/sharings/records';
import { fetchMlmLaeSharings, fetchMlmLaeSharingsError, fetchMlmLaeSharingsSuccess } from './actions';

export const mlmHomePageLaeSharings = defineSlice({
  key: 'mlmHomePageLaeSharings',
  initial: {
    loading: true,
    loaded: false,
    error: null as string | null,
    /** Of the last page that was asked for. */
    laeSharings: [] as LaeSharing[],
    currentPage: 0,
    meta: {} as PagingMeta,
  },
  on: on => {
    // The stories stay while the next page loads, so the container still has something to show.
    on(fetchMlmLaeSharings, state => ({ ...state, loading: true, loaded: false, error: null }));
    on(fetchMlmLaeSharingsSuccess, (state, { lae_sharings, meta }) => ({
      ...state,
      loading: false,
      loaded: true,
      error: null,
      laeSharings: lae_sharings,
      meta,
    }));
    // A failure empties the list. The container reads `error` to load again once the line is back.
    on(fetchMlmLaeSharingsError, (state, { error }) => ({
      ...state,
      loading: false,
      loaded: false,
      error,
      laeSharings: [],
    }));
  },
  resetAtLogout: true,
});
