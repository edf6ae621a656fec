/*
 * Holds the articles twice, as a flat list for the newer page and in pairs for the older one. Both
 * are set in the same step from the same answer, so they cannot differ.
 */
import { defineSlice } from '@/core/store';
import { loadPress, loadPressError, loadPressSuccess } from './actions';
import { chunk } from './chunk';
import type { PressRecord } from './records';

export const pressSlice = defineSlice({
  key: 'press',
  initial: {
    loading: true,
    error: null as string | null,
    /** The articles in pairs, as the older page draws them. */
    chunkPresses: null as PressRecord[][] | null,
    presses: [] as PressRecord[],
  },
  on: on => {
    // Drops the earlier articles and error as well, so a new visit or a retry starts clean.
    on(loadPress, () => ({ loading: true, error: null, chunkPresses: null, presses: [] }));
    on(loadPressSuccess, (state, { presses }) => ({
      ...state,
      loading: false,
      chunkPresses: chunk(presses),
      presses,
    }));
    on(loadPressError, (_, { error }) => ({ loading: false, error: error.message, chunkPresses: [], presses: [] }));
  },
});
