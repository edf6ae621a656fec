/*
 * Keeps the game of the preview page and how its loading stands. A request raises `loading`, and
 * the success or the error that follows lowers it again. The selectors give one field each, so a
 * component is drawn again only for what it reads.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loadGamehubItemPreview, loadGamehubItemPreviewError, loadGamehubItemPreviewSuccess } from '../actions';
import type { GamehubItem } from '../records';

export const gamehubItemPreview = defineSlice({
  key: 'gamehubItemPreview',
  initial: { data: {} as Partial<GamehubItem>, loading: false, error: null as string | null, notFound: false },
  on: on => {
    // The data stay while a new load runs: until the answer comes, the former game can still be
    // read.
    on(loadGamehubItemPreview, state => ({ ...state, loading: true, error: null, notFound: false }));
    on(loadGamehubItemPreviewSuccess, (_, data) => ({ data, loading: false, error: null, notFound: false }));
    // A failure empties the data, so no former game stands beside the error. An action without
    // `notFound` counts as false.
    on(loadGamehubItemPreviewError, (_, { error, notFound = false }) => ({
      data: {},
      loading: false,
      error,
      notFound,
    }));
  },
});

export const selectGamehubItemPreview = (state: RootState) => gamehubItemPreview.select(state).data;
export const selectGamehubItemPreviewLoading = (state: RootState) => gamehubItemPreview.select(state).loading;
export const selectGamehubItemPreviewError = (state: RootState) => gamehubItemPreview.select(state).error;
/** There is no such game, so asking again would not help. */
export const selectGamehubItemPreviewMissing = (state: RootState) => gamehubItemPreview.select(state).notFound;
