/*
 * Holds one page of one tier's friends. A fetch empties the list and marks it as loading, and
 * either outcome ends the loading. The total is taken from the paging data, not from the length of
 * the list.
 */
import type { PagingMeta } from '@/core/location/records';
import { defineSlice } from '@/core/store';
import type { Downliner, DownlinerTier } from '../records';
import { fetchDownliners, fetchDownlinersError, fetchDownlinersSuccess } from './actions';

interface DownlinersState {
  /** Of whom the list is. */
  tier: DownlinerTier;
  loading: boolean;
  meta: PagingMeta | null;
  error: string | null;
  /** On all pages. */
  downlinersCount: number;
  /**
   * A new page replaces the previous one; nothing is appended.
   */
  downlinersList: Downliner[];
}

/**
 * Shared by the start, a new fetch and a failure, so that meta, count and list are cleared
 * together.
 */
const nothing = { meta: null, downlinersCount: 0, downlinersList: [] };

export const downlinersListSlice = defineSlice({
  key: 'downlinersList',
  initial: { tier: 1, loading: false, error: null, ...nothing } as DownlinersState,
  on: on => {
    // The old entries go at once, or the friends of tier 1 would stand under tier 2 until the
    // answer came.
    on(fetchDownliners, (_, { tier }) => ({ tier, loading: true, error: null, ...nothing }));
    // With 23 friends and 10 to a page, the count becomes 23 and the list holds 10. A missing
    // total counts as 0.
    on(fetchDownlinersSuccess, (state, { mining_kovras, meta }) => ({
      ...state,
      loading: false,
      error: null,
      meta,
      downlinersCount: meta.total_items ?? 0,
      downlinersList: mining_kovras,
    }));
    // The cleared values must follow the old state in the spread, or they would be overwritten by
    // it.
    on(fetchDownlinersError, (state, { error }) => ({ ...state, ...nothing, loading: false, error }));
  },
  resetAtLogout: true,
});
