/*
 * Keeps the games, whether they are loading, and the last error, with selectors for each.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loadGamehubItems, loadGamehubItemsError, loadGamehubItemsSuccess } from '../actions';
import type { GamehubItem } from '../records';

export const gamehubItems = defineSlice({
  key: 'gamehubItems',
  initial: { data: [] as GamehubItem[], loading: false, error: null as string | null },
  on: on => {
    // The old games stay in place while new ones are asked for.
    on(loadGamehubItems, state => ({ ...state, loading: true, error: null }));
    // An answer without a list is stored as an empty one, so readers can rely on an array.
    on(loadGamehubItemsSuccess, (_, { gamehub_items = [] }) => ({ data: gamehub_items, loading: false, error: null }));
    // A failure drops the games that were known before.
    on(loadGamehubItemsError, (_, { error }) => ({ data: [], loading: false, error }));
  },
});

export const selectGamehubItems = (state: RootState) => gamehubItems.select(state).data;
export const selectGamehubItemsLoading = (state: RootState) => gamehubItems.select(state).loading;
export const selectGamehubItemsError = (state: RootState) => gamehubItems.select(state).error;
