/*
 * Keeps one record of picture addresses and error per place. A load empties the record, and
 * success or failure then replaces it; other places are copied over untouched.
 */
import { defineSlice, type RootState } from '@/core/store';
import { loadBackgroundImages, loadBackgroundImagesError, loadBackgroundImagesSuccess } from './actions';

interface PlaceRecord {
  topImageUrl: string;
  bottomImageUrl: string;
  error: unknown;
}

/**
 * Shared by all places, so the reducers spread or replace it and don't write into it.
 */
const none: PlaceRecord = { topImageUrl: '', bottomImageUrl: '', error: null };

/** By place. */
export const backgroundImagesSlice = defineSlice({
  key: 'backgroundImages',
  initial: {} as Partial<Record<string, PlaceRecord>>,
  on: on => {
    // Emptying at the start means that old pictures disappear during a reload, and an earlier
    // error goes too.
    on(loadBackgroundImages, (state, { place }) => ({ ...state, [place]: none }));
    on(loadBackgroundImagesSuccess, (state, { place, top_image_url, bottom_image_url }) => ({
      ...state,
      [place]: { topImageUrl: top_image_url, bottomImageUrl: bottom_image_url, error: null },
    }));
    on(loadBackgroundImagesError, (state, { place, error }) => ({ ...state, [place]: { ...none, error } }));
  },
});

/**
 * A place that was never loaded has no record, and the selector gives undefined.
 */
export const selectTopImageUrl = (state: RootState, place: string) =>
  backgroundImagesSlice.select(state)[place]?.topImageUrl;
export const selectBottomImageUrl = (state: RootState, place: string) =>
  backgroundImagesSlice.select(state)[place]?.bottomImageUrl;
