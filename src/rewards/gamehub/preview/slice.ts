/*
 * Keeps one previewed game with its loading and error state, driven by the three actions of a
 * load. The selectors each hand out one field, so a component is drawn again only for the field it
 * reads.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loadGamehubItemPreview, loadGamehubItemPreviewError, loadGamehubItemPreviewSuccess } from '../actions';
import type { GamehubItem } from '../records';

export const gamehubItemPreview = defineSlice({
  key: 'gamehubItemPreview',
  initial: { data: {} as Partial<GamehubItem>, loading: false, error: null as string | null },
  on: on => {
    // The previous item stays in `data` while the next one loads; a failure empties it.
    on(loadGamehubItemPreview, state => ({ ...state, loading: true, error: null }));
    on(loadGamehubItemPreviewSuccess, (_, data) => ({ data, loading: false, error: null }));
    on(loadGamehubItemPreviewError, (_, { error }) => ({ data: {}, loading: false, error }));
  },
});

export const selectGamehubItemPreview = (state: RootState) => gamehubItemPreview.select(state).data;
export const selectGamehubItemPreviewLoading = (state: RootState) => gamehubItemPreview.select(state).loading;
export const selectGamehubItemPreviewError = (state: RootState) => gamehubItemPreview.select(state).error;
